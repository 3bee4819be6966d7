/*
 * Draws six miniature screens for the guide from a few helpers declared first: Bar for a line of
 * writing, Heading for the top, Card for a white panel, Face for a portrait. Pages take no props
 * and keep no state; their sample content comes from literal arrays whose index sets the position.
 * Everything returned is bare SVG shapes, so a page has to be rendered inside an Svg. Inside a
 * Card, coordinates count from the card's corner, elsewhere from the page's.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from './paint';
import { type TileName, tileShapes } from './tileShapes';
import { TileShapes } from './WorkbenchTile';

// The app's screens in small, each on the guide's phone: 160 wide and 356 high, under a gold header of 90.

interface BarProps {
  /**
   * Where the line starts, before its round cap.
   */
  x: number;
  /**
   * The middle of the line's thickness, not its top.
   */
  y: number;
  /**
   * Length without the caps.
   */
  width: number;
  color?: string;
  thick?: number;
}

/** A line of writing. */
function Bar({ x, y, width, color = paint.steel, thick = 4 }: BarProps) {
  // Round caps add half the thickness at both ends: width 52 with thick 7 covers 59.
  return <Path d={`M${x} ${y}h${width}`} stroke={color} strokeWidth={thick} strokeLinecap="round" />;
}

function Heading({ children }: { children?: ReactNode }) {
  // Children are drawn last and keep page coordinates, as there is no group to shift them.
  return (
    <>
      <Bar x={16} y={24} width={52} color={paint.white} thick={7} />
      <Bar x={15} y={40} width={34} color={paint.glow} thick={3.5} />
      {children}
    </>
  );
}

function Card({ y, height, children }: { y: number; height: number; children?: ReactNode }) {
  // The shift of 10 centres a 140 wide card on the 160 wide page. Height sizes the panel only;
  // children that are too tall are not clipped.
  return (
    <G transform={`translate(10 ${y})`}>
      <Rect width={140} height={height} rx={6} fill={paint.white} />
      {children}
    </G>
  );
}

function Face({ color }: { color: string }) {
  // Placed for a card's upper left corner: the disc ends at x 38, and the name beside it starts at
  // 48.
  return (
    <>
      <Circle cx={24} cy={26} r={14} fill={color} opacity={0.3} />
      <Circle cx={24} cy={22} r={5} fill={color} />
      <Path d="M14.5 34c1-5 5-7 9.5-7s8.5 2 9.5 7a14 14 0 0 1-19 0z" fill={color} />
    </>
  );
}

export function StoresPage() {
  // Four cards at a step of 64 run from 82 to 330. The widths are picked by the same index as the
  // colours, so both lists need equal length.
  return (
    <>
      <Heading>
        <Bar x={18} y={62} width={74} color={paint.white} thick={10} />
      </Heading>
      {[paint.gold, paint.leaf, paint.flame, paint.gold].map((color, index) => (
        <Card key={index} y={82 + index * 64} height={56}>
          <Rect x={10} y={11} width={26} height={12} rx={3} fill={color} />
          <Bar x={46} y={17} width={[52, 40, 58, 46][index]!} color={paint.ink} />
          <Bar x={13} y={39} width={30} color={paint.gold} thick={6} />
          <Bar x={62} y={39} width={24} thick={6} />
          <Path
            d="M124 23l5 5-5 5"
            fill="none"
            stroke={paint.steelShade}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </Card>
      ))}
    </>
  );
}

/**
 * Names are keys within their own row, so a row may not repeat one.
 */
const menus: TileName[][] = [
  ['add-order', 'order', 'intended_customer'],
  ['personal_month_target2', 'store_month_target_manage', 'audit_target'],
  ['store-member', 'new', 'datas'],
];

export function MenuPage() {
  // Rows go down by 94 and columns across by 46; the third card ends at 250 + 86 = 336, within the
  // page's 356.
  return (
    <>
      <Heading />
      {menus.map((names, row) => (
        <Card key={row} y={62 + row * 94} height={86}>
          <Bar x={12} y={14} width={34} color={paint.ink} />
          <Path d="M0 26h140" stroke={paint.shade} />
          {names.map((name, column) => (
            <G key={name} transform={`translate(${10 + column * 46} 36)`}>
              <TileShapes shapes={tileShapes[name]} />
              <Bar x={4} y={38} width={20} thick={3} />
            </G>
          ))}
        </Card>
      ))}
    </>
  );
}

export function FiguresPage() {
  // Bars grow up from the baseline at 108: height 26 starts at y 82, and the fixed trend line
  // passes 8 above it, at 74. In the ring, sand is a full circle, gold an arc of 162 degrees and
  // flame one of 72, both from the top, so the shorter arc has to be painted last to be seen. The
  // legend lists the colours in the order they appear clockwise.
  return (
    <>
      <Heading />
      <Card y={62} height={128}>
        <Bar x={12} y={16} width={40} color={paint.ink} />
        <Path d="M14 108h112" stroke={paint.steel} strokeWidth={1.5} />
        {[26, 40, 32, 54, 66].map((height, index) => (
          <Rect
            key={height}
            x={20 + index * 22}
            y={108 - height}
            width={12}
            height={height}
            rx={2}
            fill={index === 4 ? paint.gold : paint.sand}
          />
        ))}
        <Path
          d="M26 74l22-14 22 6 22-20 22-14"
          fill="none"
          stroke={paint.flame}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Card>
      <Card y={198} height={148}>
        <Bar x={12} y={16} width={30} color={paint.ink} />
        <G fill="none" strokeWidth={14}>
          <Circle cx={46} cy={80} r={24} stroke={paint.sand} />
          <Path d="M46 56a24 24 0 0 1 7.4 46.8" stroke={paint.gold} />
          <Path d="M46 56a24 24 0 0 1 22.8 16.6" stroke={paint.flame} />
        </G>
        {[paint.flame, paint.gold, paint.sand].map((color, index) => (
          <G key={color}>
            <Circle cx={90} cy={62 + index * 18} r={4} fill={color} />
            <Bar x={100} y={62 + index * 18} width={24} />
          </G>
        ))}
        <Bar x={14} y={130} width={110} color={paint.shade} thick={6} />
      </Card>
    </>
  );
}

export function CustomerPage() {
  // A star is gold while its number is below 5 - index, so the third card shows three gold and two
  // grey.
  return (
    <>
      <Heading />
      {[paint.flame, paint.gold, paint.leaf].map((color, index) => (
        <Card key={color} y={62 + index * 94} height={86}>
          <Face color={color} />
          <Bar x={48} y={20} width={[34, 42, 30][index]!} color={paint.ink} />
          {[0, 1, 2, 3, 4].map((star) => (
            <Path
              key={star}
              transform={`translate(${45 + star * 13} 28)`}
              d="M5 0l1.5 3.3 3.5.4-2.6 2.4.7 3.5L5 7.9 1.9 9.6l.7-3.5L0 3.7l3.5-.4z"
              fill={star < 5 - index ? paint.gold : paint.steel}
            />
          ))}
          <Path d="M10 52h120" stroke={paint.shade} />
          <Bar x={14} y={69} width={50} />
          <Rect x={92} y={60} width={38} height={17} rx={4} fill={paint.gold} />
          <Bar x={103} y={68.5} width={16} color={paint.white} thick={3} />
        </Card>
      ))}
    </>
  );
}

/**
 * Picture names for the goods cards, which start at 120 and 198.
 */
const goods: TileName[] = ['new', 'wholesale_order_manage'];

export function OrderPage() {
  // The footer comes last and in page coordinates; its corners of radius 17 end at 339 + 17 = 356,
  // the page's lower edge.
  return (
    <>
      <Heading />
      <Card y={62} height={50}>
        <Bar x={12} y={17} width={36} color={paint.ink} />
        <Bar x={12} y={34} width={84} />
      </Card>
      {goods.map((name, index) => (
        <Card key={name} y={120 + index * 78} height={70}>
          <Rect x={10} y={10} width={50} height={50} rx={4} fill={paint.wall} />
          <G transform="translate(21 21)">
            <TileShapes shapes={tileShapes[name]} />
          </G>
          <Bar x={72} y={18} width={52} color={paint.ink} />
          <Bar x={72} y={32} width={34} />
          <Bar x={73} y={53} width={24} color={paint.gold} thick={6} />
          <Path d="M114 53h12M120 47v12" stroke={paint.gold} strokeWidth={2.5} strokeLinecap="round" />
        </Card>
      ))}
      <Path d="M0 300h160v39a17 17 0 0 1-17 17H17a17 17 0 0 1-17-17z" fill={paint.white} />
      <Bar x={17} y={325} width={44} color={paint.flame} thick={8} />
      <Rect x={86} y={311} width={62} height={28} rx={6} fill={paint.gold} />
      <Bar x={104} y={325} width={26} color={paint.white} />
    </>
  );
}

export function TargetPage() {
  // The picture is enlarged to 28 * 1.6, about 45, and shifted to sit in the middle of the ring at
  // (70, 75). The pale track must precede the coloured bar, which starts at the same x and would
  // otherwise be hidden.
  return (
    <>
      <Heading />
      <Card y={62} height={150}>
        <Circle cx={70} cy={75} r={46} fill="none" stroke={paint.shade} strokeWidth={14} />
        <Path
          d="M70 29a46 46 0 1 1-43.7 60.2"
          fill="none"
          stroke={paint.gold}
          strokeWidth={14}
          strokeLinecap="round"
        />
        <G transform="translate(48 53) scale(1.6)">
          <TileShapes shapes={tileShapes.personal_month_target2} />
        </G>
      </Card>
      {[96, 70, 40].map((width, index) => (
        <Card key={width} y={220 + index * 44} height={38}>
          <Bar x={12} y={12} width={34} color={paint.ink} />
          <Bar x={13} y={27} width={113} color={paint.shade} thick={6} />
          <Bar x={13} y={27} width={width} color={[paint.leaf, paint.gold, paint.flame][index]} thick={6} />
        </Card>
      ))}
    </>
  );
}
