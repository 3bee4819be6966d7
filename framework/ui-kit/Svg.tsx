import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import SvgView, { Path } from 'react-native-svg';
import { type GlyphName, icons } from './icons';

const sizes = { xxs: 15, xs: 18, sm: 21, md: 22, lg: 36 };

export interface SvgProps {
  /** A glyph name of `icons`; one that the table lacks draws nothing. */
  type: GlyphName | (string & {});
  width?: number;
  height?: number;
  size?: keyof typeof sizes | number;
  /** Fills every path; without it each keeps its own colour. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A vector icon. */
export function Svg({ type, width, height, size = 'md', color, style }: SvgProps) {
  const side = typeof size === 'number' ? size : sizes[size];
  const glyph = icons[type];
  return (
    <SvgView
      width={width ?? side}
      height={height ?? width ?? side}
      viewBox={glyph?.viewBox ?? '0 0 1024 1024'}
      style={[styles.icon, style]}
    >
      {glyph?.paths.map(({ d, fill, stroke }) => {
        const colour = color ?? fill ?? '#000';
        return stroke ? (
          <Path key={d} d={d} fill="none" stroke={colour} strokeWidth={stroke} strokeLinejoin="round" />
        ) : (
          <Path key={d} d={d} fill={colour} />
        );
      })}
    </SvgView>
  );
}

// Beside a long text it keeps its size.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
