/*
 * Draws three miniature screens for the guide: customers, an order and a target. They are built
 * from the shared Heading, Card and Bar, with menu pictures reused through TileShapes. A page
 * returns bare shapes without an Svg, so it must be placed inside one. Coordinates within a Card
 * count from the card's own corner, those outside it from the page's.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from '../paint';
import { type TileName, tileShapes } from '../tileShapes';
import { TileShapes } from '../WorkbenchTile';
import { Bar, Card, Heading } from './parts';

function Face({ color }: { color: string }) {
  // The shoulders close with an arc of the disc's own radius, 14, and so stay within it.
  return (
    <>
      <Circle cx={24} cy={26} r={14} fill={color} opacity={0.3} />
      <Circle cx={24} cy={22} r={5} fill={color} />
      <Path d="M14.5 34c1-5 5-7 9.5-7s8.5 2 9.5 7a14 14 0 0 1-19 0z" fill={color} />
    </>
  );
}

export function CustomerPage() {
  // Cards start at 62, 156 and 250, leaving gaps of 8. The gold stars fall by one per card: 5, 4,
  // 3. Colours serve as keys, so they must differ.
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
 * Names double as keys, so a name may appear once only. Two cards end at 268; a third would run
 * under the footer, which starts at 300.
 */
const goods: TileName[] = ['new', 'wholesale_order_manage'];

export function OrderPage() {
  // The 28 wide picture is centred in its 50 wide square: 10 + (50 - 28) / 2 = 21. The footer is
  // outside any Card, spans the full 160, and rounds its lower corners to end at 356.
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
  // The gold arc covers 252 of 360 degrees, or 70 percent, and needs the large-arc flag because it
  // passes half a turn. In the rows below, the coloured bar is painted over a pale track of 113,
  // so 96 reads as about 85 percent.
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
