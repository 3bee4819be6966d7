/*
 * Draws three miniature screens for the guide: a list of stores, a menu and a page of charts. The
 * shared Heading, Card and Bar give the layout, and arrays supply the repeated rows, with
 * positions worked out from the index. Pages return bare shapes, so an Svg around them is
 * required.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from '../paint';
import { type TileName, tileShapes } from '../tileShapes';
import { TileShapes } from '../WorkbenchTile';
import { Bar, Card, Heading } from './parts';

export function StoresPage() {
  // Cards start at 82, so the first one overlaps the header's lower edge at 90, and the fourth
  // ends at 330. The key is the index because gold occurs twice.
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
 * One inner list per card, one name per column. Three columns fill a card: the last picture starts
 * at 10 + 2 * 46 = 102 and ends at 130 of 140.
 */
const menus: TileName[][] = [
  ['add-order', 'order', 'intended_customer'],
  ['personal_month_target2', 'store_month_target_manage', 'audit_target'],
  ['store-member', 'new', 'datas'],
];

export function MenuPage() {
  // The caption bar, 20 wide from x 4, is centred under a picture 28 wide.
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
  // The trend line is a fixed path over the middles of the bars and must be redrawn if the heights
  // change. The ring's parts are arcs that all start at the top and lie over one another: gold
  // reaches 45 percent, then flame covers the first 20, leaving 25 of gold and 55 of sand.
  // Painting them in another order would hide the flame part.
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
