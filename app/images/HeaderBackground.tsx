import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** Taller than any header: the picture's scale goes by the width alone, and it never ends above its parent. */
const HEIGHT = 4000;

/** Fills its parent behind what a home's header shows; dark enough for small white text. */
export function HeaderBackground() {
  const id = useId();
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground]} aria-hidden pointerEvents="none">
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 375 ${HEIGHT}`}
        preserveAspectRatio="xMaxYMin slice"
        style={StyleSheet.absoluteFill}
      >
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={375} y2={220}>
            <Stop offset="0" stopColor="#7E5B29" />
            <Stop offset="1" stopColor="#916B34" />
          </LinearGradient>
        </Defs>
        <Rect width={375} height={HEIGHT} fill={`url(#${id})`} />
        <Circle cx={330} cy={-10} r={150} fill="#fff" opacity={0.045} />
        <Circle cx={330} cy={-10} r={96} fill="#fff" opacity={0.05} />
        <Path
          d={`M-20 236C70 170 150 250 250 204S350 150 400 152V${HEIGHT}H-20z`}
          fill="#fff"
          opacity={0.035}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { overflow: 'hidden', backgroundColor: '#8C6731' } });
