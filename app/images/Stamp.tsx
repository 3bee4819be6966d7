/*
 * Draws a tilted round stamp whose wording and colour are looked up by name in one table. The type
 * of the names is taken from that table, so a new row is at once a valid name.
 */
import Svg, { Circle, G, Path, Text } from 'react-native-svg';

/**
 * The text is both drawn and read aloud as the label.
 */
const stamps = {
  audited: { text: '已审核', colour: '#5E9E3A' },
  unaudited: { text: '未审核', colour: '#D98A1F' },
  cancelled: { text: '已取消', colour: '#999' },
  closed: { text: '已关闭', colour: '#999' },
};

export type StampName = keyof typeof stamps;

/** The ink stamp that lies over a document's header. */
export function Stamp({ name, size = 100 }: { name: StampName; size?: number }) {
  const { text, colour } = stamps[name];
  // Group stroke and empty fill suit the rings and rules; the lettering and stars override both,
  // or they would show as outlines.
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 100 100"
      opacity={0.6}
      aria-label={text}
      pointerEvents="none"
    >
      <G transform="rotate(-18 50 50)" fill="none" stroke={colour}>
        <Circle cx={50} cy={50} r={42} strokeWidth={2.5} />
        <Circle cx={50} cy={50} r={36.5} strokeWidth={1} />
        <Path d="M23 34.5H77M23 65.5H77" strokeWidth={1.5} />
        <Text x={50} y={57} textAnchor="middle" fontSize={20} fontWeight="bold" fill={colour} stroke="none">
          {text}
        </Text>
        <Path
          d="M50 18.5l1.8 3.7 4 .6-2.9 2.8.7 4-3.6-1.9-3.6 1.9.7-4-2.9-2.8 4-.6zM50 71.5l1.8 3.7 4 .6-2.9 2.8.7 4-3.6-1.9-3.6 1.9.7-4-2.9-2.8 4-.6z"
          fill={colour}
          stroke="none"
        />
      </G>
    </Svg>
  );
}
