import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** Fills its parent behind what a home's header shows; dark enough for small white text. */
export function HeaderBackground({ style }: { style?: StyleProp<ViewStyle> }) {
  const id = useId();
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground, style]} aria-hidden pointerEvents="none">
      <Svg
        width="100%"
        height="100%"
        viewBox="0 0 375 320"
        preserveAspectRatio="none"
        style={StyleSheet.absoluteFill}
      >
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#7E5B29" />
            <Stop offset="1" stopColor="#9A7339" />
          </LinearGradient>
        </Defs>
        <Rect width={375} height={320} fill={`url(#${id})`} />
      </Svg>
      <Svg
        width="100%"
        height="100%"
        viewBox="0 0 375 220"
        preserveAspectRatio="xMaxYMin slice"
        style={StyleSheet.absoluteFill}
      >
        <Circle cx={330} cy={-10} r={150} fill="#fff" opacity={0.045} />
        <Circle cx={330} cy={-10} r={96} fill="#fff" opacity={0.05} />
        <Path d="M-20 236C70 170 150 250 250 204S350 150 400 152V420H-20z" fill="#fff" opacity={0.035} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { overflow: 'hidden', backgroundColor: '#8C6731' } });
