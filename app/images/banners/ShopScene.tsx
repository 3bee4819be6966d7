/*
 * Draws the shop banner inside Scene, from the far street to the near one: sun, distant buildings,
 * house front, windows with their goods, awning, then pavement, plants, lamp and tree. Later
 * shapes cover earlier ones, so this order is what gives the picture its depth. Only the awning is
 * computed, from a list of x positions and a function that turns one into a path; the other
 * coordinates are fixed and largely arranged about the door's middle at x 187.5.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { LogoMark } from '../Logo';
import { paint } from '../paint';
import { Plant } from './Plant';
import { Scene } from './Scene';

/** A stripe of the awning: straight above, round below. */
const stripe = (x: number) => `M${x} 62h26v22a13 13 0 0 1-26 0z`;
/**
 * Left edges of nine stripes, 26 apart and 26 wide, so they touch without gaps. They run from 70.5
 * to 278.5 + 26 = 304.5, just the span of the 234 wide beam above them. An odd number makes both
 * outer stripes gold.
 */
const stripes = Array.from({ length: 9 }, (_, index) => 70.5 + index * 26);

/** The store on its street, hoods and heaters in the windows. */
export function ShopScene() {
  // The window frames are drawn a second time after the goods, whose counters would otherwise
  // cover the lower edge. The awning follows the windows because its round ends hang to y 97, over
  // glass that starts at 84. The beam then hides the stripes' straight tops. In the distant
  // buildings the lit windows are dashes 6 long with a stroke of 8, in the wall's colour.
  return (
    <Scene label="门店">
      <Rect width={375} height={200} fill={paint.wall} />
      <Circle cx={308} cy={46} r={24} fill={paint.glow} />
      <Path d="M0 176V92h34v-22h38v106zM303 176V100h30V84h42v92z" fill={paint.shade} />
      <Path
        d="M10 108h6M24 108h6M10 126h6M24 126h6M48 86h6M48 104h6M48 122h6M344 100h6M360 100h6M344 118h6M360 118h6M316 118h6"
        stroke={paint.wall}
        strokeWidth={8}
      />
      <Path
        d="M40 30h34M30 38h22M226 22h30M240 30h36"
        stroke={paint.white}
        strokeWidth={6}
        strokeLinecap="round"
      />

      {/* House front */}
      <Rect x={76} y={22} width={223} height={154} rx={4} fill={paint.sand} />
      <Rect x={122} y={30} width={131} height={24} rx={4} fill={paint.bronze} />
      <LogoMark x={143} y={33} scale={0.28} />
      <Path d="M170 42h60" stroke={paint.glow} strokeWidth={5} strokeLinecap="round" />

      {/* Windows and door */}
      <Rect x={88} y={84} width={66} height={76} fill="#FFF9EA" />
      <Rect x={221} y={84} width={66} height={76} fill="#FFF9EA" />
      <Rect x={162} y={84} width={51} height={92} fill={paint.bronze} />
      <Rect x={168} y={92} width={39} height={84} fill="#FFF4D9" />
      <Path d="M187.5 92v84" stroke={paint.bronze} strokeWidth={3} />
      <Path d="M182 130v14M193 130v14" stroke={paint.gold} strokeWidth={3} strokeLinecap="round" />

      {/* What the windows show */}
      <Path d="M116 96h10v14l16 9v6h-42v-6l16-9z" fill={paint.steelShade} />
      <Rect x={100} y={125} width={42} height={4} fill={paint.ink} />
      <Rect x={98} y={144} width={46} height={5} rx={1.5} fill={paint.ink} />
      <Rect x={94} y={149} width={54} height={11} fill={paint.gold} />
      <Rect x={240} y={100} width={28} height={38} rx={4} fill={paint.white} />
      <Rect
        x={240}
        y={100}
        width={28}
        height={38}
        rx={4}
        fill="none"
        stroke={paint.steel}
        strokeWidth={1.5}
      />
      <Path d="M254 108c4 4 5 6 5 8a5 5 0 0 1-10 0c0-2 1-4 5-8z" fill={paint.flame} />
      <Rect x={247} y={126} width={14} height={6} rx={1.5} fill={paint.ink} />
      <Path d="M248 138v11M260 138v11" stroke={paint.steelShade} strokeWidth={2.5} />
      <Rect x={227} y={149} width={54} height={11} fill={paint.gold} />
      <G fill="none" stroke={paint.bronze} strokeWidth={3}>
        <Rect x={88} y={84} width={66} height={76} />
        <Rect x={221} y={84} width={66} height={76} />
      </G>

      {/* Awning */}
      {stripes.map((x, index) => (
        <Path key={x} d={stripe(x)} fill={index % 2 ? paint.white : paint.gold} />
      ))}
      <Rect x={70.5} y={58} width={234} height={6} rx={2} fill={paint.bronze} />

      {/* Street */}
      <Rect y={176} width={375} height={24} fill={paint.gold} opacity={0.45} />
      <Rect y={176} width={375} height={4} fill={paint.bronze} opacity={0.35} />
      <Rect x={154} y={174} width={67} height={5} rx={1.5} fill={paint.white} />
      <Plant x={78} y={177} scale={0.95} />
      <Plant x={298} y={177} scale={0.95} />
      <Path d="M344 177V98M332 98h24" stroke={paint.ink} strokeWidth={3} strokeLinecap="round" />
      <Path d="M326 98h12l-2 9h-8zM350 98h12l-2 9h-8z" fill={paint.glow} />
      <Path d="M26 177v-24" stroke={paint.bronze} strokeWidth={4} />
      <Circle cx={26} cy={138} r={18} fill={paint.leaf} />
      <Path d="M26 120a18 18 0 0 1 0 36z" fill={paint.leafShade} />
    </Scene>
  );
}
