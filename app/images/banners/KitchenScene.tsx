/*
 * Draws the kitchen banner as flat shapes on the 375 by 200 canvas that Scene sets up, with
 * colours taken mainly from the shared paint table. SVG has no depth of its own: what comes later
 * in the markup covers what came before, so the order runs from wall and tiles through the hood,
 * cupboard and heater to the worktop and what stands on it. There is no state and no input; the
 * coordinates are written by hand and depend on one another, so moving one object usually means
 * moving its shading and its neighbours too.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { paint } from '../paint';
import { Plant } from './Plant';
import { Scene } from './Scene';

/** A kitchen: the hood over the hob, the water heater by the sink. */
export function KitchenScene() {
  // Several shapes run on beneath a later one to hide their ends. The hood's light reaches y 144
  // but the worktop covers it from 140, the heater's pipes start at 78 behind a body that ends at
  // 80, and the fruit is drawn before its bowl. The heater's outline is drawn again after its
  // shading, which would otherwise tint the edge. Jars and plant share the shelf's top, y 90. The
  // oven spans x 134 to 242, which leaves 10 on either side to the cupboard lines at 124 and 252.
  return (
    <Scene label="厨房">
      <Rect width={375} height={200} fill={paint.wall} />
      <Path
        d="M0 104H375M0 122H375M31 86v18M94 86v18M62 104v18M125 104v18M250 104v18M313 104v18M281 86v18M344 86v18M31 122v18M94 122v18M281 122v18M344 122v18"
        stroke={paint.shade}
        strokeWidth={1.5}
      />
      <Path d="M0 86H375" stroke={paint.shade} strokeWidth={1.5} />

      {/* Hood and its light */}
      <Path d="M146 80h84l26 64H120z" fill={paint.glow} opacity={0.45} />
      <Path d="M170 0h36v42h-36z" fill={paint.steel} />
      <Path d="M190 0h16v42h-16z" fill={paint.steelShade} opacity={0.55} />
      <Path d="M170 42h36l40 26H130z" fill={paint.steel} />
      <Path d="M190 42h16l40 26h-46z" fill={paint.steelShade} opacity={0.55} />
      <Rect x={126} y={68} width={124} height={12} rx={2} fill={paint.ink} />
      <Rect x={152} y={78} width={20} height={3} rx={1.5} fill={paint.glow} />
      <Rect x={204} y={78} width={20} height={3} rx={1.5} fill={paint.glow} />
      <G fill={paint.gold}>
        <Circle cx={180} cy={74} r={1.8} />
        <Circle cx={188} cy={74} r={1.8} />
        <Circle cx={196} cy={74} r={1.8} />
      </G>

      {/* Wall cupboard and shelf */}
      <Rect x={14} y={0} width={92} height={54} rx={3} fill={paint.sand} />
      <Path d="M60 4v46" stroke={paint.gold} strokeWidth={1.5} />
      <Path d="M54 34v10M66 34v10" stroke={paint.bronze} strokeWidth={2.5} strokeLinecap="round" />
      <Rect x={14} y={90} width={92} height={4} rx={1} fill={paint.gold} />
      <Rect x={22} y={72} width={13} height={18} rx={3} fill={paint.white} />
      <Rect x={22} y={70} width={13} height={5} rx={1.5} fill={paint.bronze} />
      <Rect x={40} y={76} width={13} height={14} rx={3} fill={paint.flame} opacity={0.75} />
      <Rect x={40} y={74} width={13} height={5} rx={1.5} fill={paint.bronze} />
      <Plant x={88} y={90} scale={0.6} />

      {/* Water heater */}
      <Path d="M302 78v42M322 78v34" stroke={paint.steelShade} strokeWidth={3} />
      <Rect x={284} y={8} width={56} height={72} rx={6} fill={paint.white} />
      <Path d="M312 8h22a6 6 0 0 1 6 6v60a6 6 0 0 1-6 6h-22z" fill={paint.shade} opacity={0.6} />
      <Rect x={284} y={8} width={56} height={72} rx={6} fill="none" stroke={paint.steel} strokeWidth={1.5} />
      <Rect x={298} y={52} width={28} height={14} rx={3} fill={paint.ink} />
      <Path d="M306 59h4M314 59h4" stroke={paint.glow} strokeWidth={3} strokeLinecap="round" />
      <Path d="M312 20c6 6 8 9 8 13a8 8 0 0 1-16 0c0-4 2-7 8-13z" fill={paint.gold} />

      {/* Worktop */}
      <Path
        d="M318 140v-14a8 8 0 0 1 16 0v3"
        fill="none"
        stroke={paint.steelShade}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Rect x={0} y={140} width={375} height={8} fill={paint.white} />
      <Rect x={0} y={148} width={375} height={52} fill={paint.gold} />
      <Path d="M0 148H375v5H0z" fill={paint.bronze} opacity={0.35} />
      <G fill="none" stroke={paint.bronze} strokeOpacity={0.55} strokeWidth={1.5}>
        <Path d="M62 153v47M124 153v47M252 153v47M314 153v47" />
      </G>
      <Path
        d="M50 164v12M74 164v12M302 164v12M326 164v12"
        stroke={paint.glow}
        strokeWidth={3}
        strokeLinecap="round"
      />

      {/* Hob, pot and pan */}
      <Rect x={132} y={136} width={112} height={5} rx={2} fill={paint.ink} />
      <Path d="M146 108h38v22a5 5 0 0 1-5 5h-28a5 5 0 0 1-5-5z" fill={paint.flame} />
      <Path d="M168 108h16v22a5 5 0 0 1-5 5h-11z" fill="#CF7439" />
      <Path d="M140 115h6M184 115h6" stroke={paint.ink} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M143 108c2-7 10-10 22-10s20 3 22 10z" fill={paint.steel} />
      <Circle cx={165} cy={96} r={3} fill={paint.ink} />
      <Path d="M196 124h38l-4 9a4 4 0 0 1-3.5 2h-23a4 4 0 0 1-3.5-2z" fill={paint.ink} />
      <Path d="M234 126l22-7" stroke={paint.bronze} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M209 116c-4-5 4-8 0-14M220 116c-4-5 4-8 0-14"
        fill="none"
        stroke={paint.white}
        strokeWidth={2.5}
        strokeLinecap="round"
      />

      {/* Oven */}
      <Rect x={134} y={156} width={108} height={44} rx={3} fill={paint.ink} />
      <Rect x={144} y={172} width={88} height={28} rx={2} fill="#7A5A35" />
      <Path d="M144 190h88v10h-88z" fill={paint.flame} opacity={0.45} />
      <Path d="M148 165h80" stroke={paint.steel} strokeWidth={3} strokeLinecap="round" />

      <Path d="M30 140v-14a4 4 0 0 1 4-4h14a4 4 0 0 1 4 4v14z" fill={paint.white} />
      <Path
        d="M36 122l-4-20M42 122v-24M47 122l5-18"
        stroke={paint.bronze}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Circle cx={276} cy={133} r={7} fill={paint.flame} />
      <Circle cx={288} cy={134} r={6} fill="#E0A94F" />
      <Path d="M264 140h36c0-5-2-7-4-7h-28c-2 0-4 2-4 7z" fill={paint.steel} />
    </Scene>
  );
}
