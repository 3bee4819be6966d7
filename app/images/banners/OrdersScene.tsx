/*
 * Draws the orders banner inside Scene: a chart card, a phone with a list of orders, and a van,
 * painted in that order so that the phone overlaps the card's left edge and the van its lower
 * edge. Two small arrays drive the repeated parts, the order rows and the chart's bars, while the
 * rest has fixed coordinates.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { LogoMark } from '../Logo';
import { paint } from '../paint';
import { Plant } from './Plant';
import { Scene } from './Scene';

/**
 * The y of the first text line in a row, also used as its key, so values must differ. A row's tile
 * runs from y - 7 to y + 13: 66 gives 59 to 79, clear of the phone's header, which ends at 52.
 */
const orders = [66, 94, 122];
/**
 * Bar heights, also used as keys, so no two may be equal. A bar hangs up from the baseline at 116:
 * 22 starts at y 94.
 */
const months = [22, 34, 28, 46, 58];

/** A day's work: orders ticked off, figures that rise, goods on their way. */
export function OrdersScene() {
  // The trend line is a fixed path 8 to 13 above the bar tops and does not follow the array, so
  // new heights need a new path and end dot. Phone, wheels, parcel and plant all rest at y 178.
  return (
    <Scene label="订单与业绩">
      <Rect width={375} height={200} fill={paint.wall} />
      <Circle cx={196} cy={100} r={92} fill={paint.shade} opacity={0.7} />
      <Rect y={172} width={375} height={28} fill={paint.sand} />

      {/* Figures */}
      <Rect x={150} y={26} width={158} height={104} rx={8} fill={paint.white} />
      <Path d="M164 44h44" stroke={paint.ink} strokeWidth={5} strokeLinecap="round" />
      <Path d="M164 56h26" stroke={paint.steel} strokeWidth={4} strokeLinecap="round" />
      <Path d="M166 116h126" stroke={paint.steel} strokeWidth={1.5} />
      {months.map((height, index) => (
        <Rect
          key={height}
          x={174 + index * 23}
          y={116 - height}
          width={13}
          height={height}
          rx={2}
          fill={index === 4 ? paint.gold : paint.sand}
        />
      ))}
      <Path
        d="M180 86l23-12 23 5 23-19 25-15"
        fill="none"
        stroke={paint.flame}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={274} cy={45} r={4.5} fill={paint.flame} />

      {/* The phone with the day's orders */}
      <Rect x={62} y={14} width={92} height={164} rx={13} fill={paint.ink} />
      <Rect x={67} y={19} width={82} height={154} rx={9} fill={paint.white} />
      <Path d="M67 52V28a9 9 0 0 1 9-9h64a9 9 0 0 1 9 9v24z" fill={paint.gold} />
      <Path d="M77 33h30" stroke={paint.white} strokeWidth={5} strokeLinecap="round" />
      <Path d="M77 43h46" stroke={paint.glow} strokeWidth={3} strokeLinecap="round" />
      {orders.map((y, index) => (
        <G key={y}>
          <Rect x={74} y={y - 7} width={20} height={20} rx={3} fill={paint.shade} />
          <Path
            d={`M100 ${y}h26M100 ${y + 8}h16`}
            stroke={paint.steel}
            strokeWidth={3.5}
            strokeLinecap="round"
          />
          <Circle cx={138} cy={y + 3} r={5.5} fill={index === 2 ? paint.steel : paint.leaf} />
          <Path
            d={`M135.5 ${y + 3}l2 2 3.5-4`}
            fill="none"
            stroke={paint.white}
            strokeWidth={1.6}
            strokeLinecap="round"
          />
        </G>
      ))}
      <Rect x={76} y={148} width={64} height={15} rx={4} fill={paint.gold} />
      <Path d="M98 155.5h20" stroke={paint.white} strokeWidth={3.5} strokeLinecap="round" />

      {/* The van */}
      <Path d="M214 122h66v46h-70v-42a4 4 0 0 1 4-4z" fill={paint.gold} />
      <Path d="M280 134h20a6 6 0 0 1 5 2.6l12 17.4v14h-37z" fill={paint.bronze} />
      <Path d="M287 140h11l9 13h-20z" fill="#FFF4D9" />
      <Path d="M210 160h107v8H210z" fill={paint.ink} opacity={0.25} />
      <LogoMark x={232} y={131} scale={0.42} />
      {[232, 296].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={168} r={10} fill={paint.ink} />
          <Circle cx={x} cy={168} r={4} fill={paint.steel} />
        </G>
      ))}

      <Path d="M326 146h32v32h-32z" fill={paint.sand} />
      <Path d="M326 146h32v32h-32z" fill={paint.flame} opacity={0.25} />
      <Path d="M338 146h8v10h-8z" fill={paint.bronze} />
      <Plant x={36} y={178} scale={1.1} />
    </Scene>
  );
}
