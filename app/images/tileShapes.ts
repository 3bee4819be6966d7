/** One shape of a tile on its 28 by 28 grid: filled, or a line when it has a `line` width. */
export interface TileShape {
  /**
   * SVG path data in grid units, so 0 to 28 spans the tile both ways. The shapes of one tile build
   * on each other: a later one is meant to lie over the earlier ones.
   */
  d: string;
  /**
   * A role and not a colour, so whatever draws the tile decides the paint. `white` is painted as
   * well: it makes a gap by covering what lies beneath, not by cutting a hole.
   */
  tone: 'strong' | 'soft' | 'white';
  /**
   * Stroke width in grid units. When it is absent, the path is a filled area.
   */
  line?: number;
}

/**
 * Takes the tone first, so that the helpers below need only a path. The result has no `line`,
 * which is what marks it as filled.
 */
const fill = (tone: TileShape['tone']) => (d: string) => ({ d, tone });
/**
 * The same for strokes: a path given without a width gets 1.8, so such a shape always carries a
 * `line`.
 */
const draw =
  (tone: TileShape['tone']) =>
  (d: string, line = 1.8) => ({ d, tone, line });
const [strong, soft, white] = [fill('strong'), fill('soft'), fill('white')];
const [strongLine, softLine, whiteLine] = [draw('strong'), draw('soft'), draw('white')];

/**
 * Two half circles, there and back, because an SVG arc that ends where it starts draws nothing.
 * For `dot(21, 21, 7)` the path starts at 14,21, goes 14 to the right and then 14 back.
 */
const dot = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0z`;
/**
 * Goes clockwise from the end of the top left corner. `box(3, 5, 21, 19, 2.5)` starts at 5.5,5,
 * runs 16 right, 14 down, 16 left and 14 up, with an arc of 2.5 at each corner. The radius may be
 * at most half of the shorter side; beyond that a straight run turns negative and the outline
 * folds over itself.
 */
const box = (x: number, y: number, w: number, h: number, r = 2) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}` +
  `a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;

// What happens to the thing: a mark at its lower right corner.
const mark =
  (...sign: TileShape[]) =>
  (thing: TileShape[]) => [...thing, white(dot(21, 21, 7)), strong(dot(21, 21, 5.6)), ...sign];
/**
 * A mark is a white disc of radius 7 under a strong one of 5.6, which leaves a ring of 1.4 between
 * the mark and the thing. The disc covers 14 to 28 both ways, so nothing that matters in a thing
 * should lie there. The thing is spread into a new array, so one picture can take several marks.
 */
const adding = mark(whiteLine('M21 18v6M18 21h6', 1.6));
/**
 * The three bars lie at 18.5, 21 and 23.5 and run from 18.2 to 23.8, so they are centred on the
 * disc at 21,21. A sign must stay within 5.6 of that point, or its white runs into the white ring.
 */
const managing = mark(whiteLine('M18.2 18.5h5.6M18.2 21h5.6M18.2 23.5h5.6', 1.2));
const approved = mark(whiteLine('M18.4 21.2l1.9 1.9 3.4-3.8', 1.6));
const returning = mark(whiteLine('M19.8 17.8L17.9 19.7l1.9 1.9M18.2 19.7h3.5a1.9 1.9 0 0 1 0 3.8h-2.4', 1.4));

// The things.
const cart = [
  soft('M7 8h18.2a1 1 0 0 1 1 1.2l-2 8.6a1.5 1.5 0 0 1-1.5 1.2H9.6z'),
  strongLine('M2 4.6h3.2a1 1 0 0 1 1 .8L9 18.2a1 1 0 0 0 1 .8h12.4', 2),
  strong(dot(10.6, 23.4, 1.9)),
  strong(dot(20.4, 23.4, 1.9)),
];
/**
 * The strong header retraces the top corners of the soft box, so a change to the box's place,
 * width or radius has to be made in both. The days are strokes only 0.01 long, which look like
 * dots only if the drawing code gives lines round or square caps. The lower row has two days, as a
 * third would lie under the mark.
 */
const calendar = [
  soft(box(3, 5, 21, 19, 2.5)),
  strong('M5.5 5h16A2.5 2.5 0 0 1 24 7.5V11H3V7.5A2.5 2.5 0 0 1 5.5 5z'),
  strongLine('M8.5 2.8v4M18.5 2.8v4', 2),
  strongLine('M7.8 15.2h.01M13.5 15.2h.01M19.2 15.2h.01M7.8 20h.01M13.5 20h.01', 2.8),
];
/**
 * Spread into several documents below, each of which adds its own content on top.
 */
const sheet = [soft(box(4, 2.5, 18, 22.5, 2.5))];
const textSheet = [...sheet, strongLine('M8 8.2h10M8 12.6h10M8 17h5')];
/**
 * The clip is centred on the board: both have their middle at x 13.5. The last text line ends at
 * 13.2, just before the mark begins at 14.
 */
const clipboard = [
  soft(box(4, 4.5, 19, 21, 2.5)),
  strong(box(9, 2.2, 9, 5, 1.6)),
  strongLine('M8.2 12h10.6M8.2 16.4h10.6M8.2 20.8h5'),
];
/**
 * The lid reaches down to y 11 and so hides the rounded top corners of the body, which starts at
 * 9.
 */
const parcel = [
  soft(box(3, 9, 21, 15.5, 2)),
  strong('M5.6 3.5h15.8l2.6 5.4V11H3V8.9z'),
  white('M12 3.5h3l.6 7.5h-4.2z'),
  strongLine('M11 15.5h5'),
];
/**
 * The tape is centred, as 3.8 + 3 + 3.8 makes the width of 10.6. It is white on a strong parcel
 * and strong on a soft one, so that it stands out on either.
 */
const smallParcel = (x: number, y: number, tone: 'strong' | 'soft') => [
  fill(tone)(box(x, y, 10.6, 9.6, 1.4)),
  (tone === 'strong' ? white : strong)(`M${x + 3.8} ${y}h3v3.6h-3z`),
];
/**
 * The upper parcel runs from x 8.7 to 19.3 and the lower pair from 2.8 to 25.2, so both rows are
 * centred on 14. The lower two are 1.2 apart.
 */
const threeParcels = [
  ...smallParcel(8.7, 3.4, 'strong'),
  ...smallParcel(2.8, 14.4, 'soft'),
  ...smallParcel(14.6, 14.4, 'soft'),
];
/**
 * Shared by the vans below. It starts at x 17.8 and their loads end at 16.7, which leaves a gap of
 * 1.1.
 */
const cab = soft('M17.8 10h4.4a1.6 1.6 0 0 1 1.3.7l2.8 4.2V20h-8.5z');
/**
 * Each wheel gives three shapes: a white disc that cuts a gap of 1.1 into the body, the wheel and
 * its hub. They have to come after the load and the cab, or the body would cover them.
 */
const wheels = [8, 21].flatMap((x) => [
  white(dot(x, 20.4, 3.9)),
  strong(dot(x, 20.4, 2.8)),
  white(dot(x, 20.4, 1)),
]);
const truck = [strong('M3.5 6h11.7a1.5 1.5 0 0 1 1.5 1.5V20H2V7.5A1.5 1.5 0 0 1 3.5 6z'), cab, ...wheels];
/**
 * From back to front: the soft person, a white outline 1.2 wider than the front person, then the
 * front person. The outline keeps the two apart.
 */
const members = [
  soft(dot(18.8, 9.4, 4.2)),
  soft('M12 24.5c0-5.2 2.6-8.4 6.8-8.4 4.3 0 7.4 3 7.4 8.4z'),
  white('M.6 25.7c0-7 4.2-11 9.9-11s9.9 4 9.9 11z'),
  white(dot(10.5, 8.5, 6.2)),
  strong(dot(10.5, 8.5, 5)),
  strong('M1.8 24.5c0-5.4 3.7-8.8 8.7-8.8s8.7 3.4 8.7 8.8z'),
];
/**
 * The heart ends at y 12.2, above the mark, which begins at 14.
 */
const customer = [
  soft(dot(11, 9.2, 5.2)),
  soft('M2 25c0-5.6 3.9-9 9-9s9 3.4 9 9z'),
  strong('M21.3 12.2l-4.2-4.3a2.7 2.7 0 0 1 4.2-3.3 2.7 2.7 0 0 1 4.2 3.3z'),
];
/**
 * The lines come first, so that the circles cover their ends.
 */
const network = [
  strongLine('M12.5 12.5L6 5.8M12.5 12.5l9.3-5.4M12.5 12.5L6.6 21', 1.6),
  soft(dot(5.6, 5.6, 3.4)),
  soft(dot(22, 7, 3.4)),
  soft(dot(6.4, 21.4, 3.4)),
  strong(dot(12.6, 12.6, 4.4)),
];
/**
 * Rings of radius 11, 7.4 and 4 around 13,15. The arrow of `personal_month_target2` starts at that
 * same point, so the two move together.
 */
const target = [soft(dot(13, 15, 11)), white(dot(13, 15, 7.4)), strong(dot(13, 15, 4))];
/** A cooker hood that shines. */
const newGoods = [
  strong('M9.6 3h5.2v6l8 5.5a1.8 1.8 0 0 1 .8 1.5v2.2H.8V16a1.8 1.8 0 0 1 .8-1.5l8-5.5z'),
  soft(box(3.6, 20.4, 17.2, 4.6, 1.2)),
  strong('M21.8 1.8l1.5 3.7 3.7 1.5-3.7 1.5-1.5 3.7-1.5-3.7L16.6 7l3.7-1.5z'),
];
/**
 * The awning's lower edge is four half circles, each 6 wide, from x 26 back to 2. A new width
 * needs a multiple of 6 or another radius.
 */
const shop = [
  soft('M5 12h18v11.4a1.6 1.6 0 0 1-1.6 1.6H6.6A1.6 1.6 0 0 1 5 23.4z'),
  strong('M5.4 3.5h17.2L26 10.6a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z'),
  strong('M11.2 25v-6.2a1.2 1.2 0 0 1 1.2-1.2h3.2a1.2 1.2 0 0 1 1.2 1.2V25z'),
];

/**
 * `satisfies` checks each picture but keeps the exact keys, from which `TileName` is made. Some
 * entries hold the very same array, such as `members` under two names, so a picture must not be
 * changed in place.
 */
const shapes = {
  add_purchase_order: adding(cart),
  purchase_order_manage: managing(cart),
  deliver_order_manage: truck,
  // To a customer's door, and by the pile.
  retail_deliver_manage: [
    ...truck,
    white('M21.8-.4a5 5 0 0 1 5 5c0 3.4-5 7.2-5 7.2s-5-3.8-5-7.2a5 5 0 0 1 5-5z'),
    strong('M21.8.8a3.8 3.8 0 0 1 3.8 3.8c0 2.7-3.8 5.7-3.8 5.7S18 7.3 18 4.6A3.8 3.8 0 0 1 21.8.8z'),
    white(dot(21.8, 4.6, 1.4)),
  ],
  wholesale_deliver_manage: [
    soft(box(5.6, 2.4, 7, 6.4, 1)),
    strong(box(2, 9.6, 6.8, 6.4, 1)),
    strong(box(9.9, 9.6, 6.8, 6.4, 1)),
    strong('M2 17h14.7v3H2z'),
    cab,
    ...wheels,
  ],
  add_monthly_plan: adding(calendar),
  monthly_plan_manage: managing(calendar),
  contract_manage: [
    ...sheet,
    strongLine('M8 7.8h10M8 12h6'),
    strong('M17.6 20.5h5.2v6.6l-2.6-1.6-2.6 1.6z'),
    white(dot(20.2, 17.6, 5.6)),
    strong(dot(20.2, 17.6, 4.4)),
    white(dot(20.2, 17.6, 1.6)),
  ],
  dealer_cost: [
    soft(box(2, 6, 24, 16, 2.5)),
    strongLine('M5.4 10v8M22.6 10v8'),
    strong(dot(14, 14, 5.8)),
    whiteLine('M11.8 10.8l2.2 2.8 2.2-2.8M14 13.6v4M11.9 14h4.2M11.9 16h4.2', 1.2),
  ],
  reconciliation: approved([
    ...sheet,
    strongLine('M9 6l3.4 4.4L15.8 6M12.4 10.4v7.4M8.8 11h7.2M8.8 14.4h7.2', 1.7),
  ]),
  order_manage: [
    soft('M5 4.5A2 2 0 0 1 7 2.5h14a2 2 0 0 1 2 2v21l-3-2.2-3 2.2-3-2.2-3 2.2-3-2.2-3 2.2z'),
    strongLine('M9 8h10M9 12.4h10M9 16.8h5.5'),
  ],
  return_order_manage: returning(parcel),
  opportunity_manage: [
    soft('M14 2.5a8.6 8.6 0 0 1 5 15.6c-.7.6-1 1.2-1 2v.4h-8v-.4c0-.8-.3-1.4-1-2a8.6 8.6 0 0 1 5-15.6z'),
    strongLine('M14 20v-6.6M10.8 10.6l3.2 3 3.2-3'),
    strongLine('M10.4 22.6h7.2M12 25.6h4', 1.9),
  ],
  wholesale_order_manage: threeParcels,
  wholesale_return_manage: returning(threeParcels),
  activity_manage: [
    strong('M5.4 16h5.2l1.9 7.6a1.1 1.1 0 0 1-1.1 1.4H8.6a1.1 1.1 0 0 1-1.1-.8z'),
    soft('M10 9.2L20.6 3.4v19L10 16.6z'),
    strong('M4.4 8.4H11v9H4.4A2.4 2.4 0 0 1 2 15v-4.2a2.4 2.4 0 0 1 2.4-2.4z'),
    strongLine('M23.6 9.4a5 5 0 0 1 0 7', 2),
  ],
  store_manage: shop,
  store_member_manage: members,
  subdealer_manage: [
    soft('M4 5a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2v20H4z'),
    strongLine('M7.4 7.6h2M11.8 7.6h2M7.4 12h2M11.8 12h2M7.4 16.4h2', 2),
    white('M11.6 14.4h14.8V25H11.6z'),
    strong('M13 17a1.6 1.6 0 0 1 1.6-1.6h8.8A1.6 1.6 0 0 1 25 17v8H13z'),
    whiteLine('M16 19h1.6M20.4 19H22M16 22.2h1.6M20.4 22.2H22', 1.6),
  ],
  account_manage: [
    soft(box(2, 4.5, 24, 19, 2.5)),
    strong(dot(9.4, 11.4, 2.8)),
    strong('M4.8 19.4c0-2.9 1.9-4.6 4.6-4.6s4.6 1.7 4.6 4.6z'),
    strongLine('M17 10h5.6M17 14h5.6M17 18h3.4'),
  ],
  organization: [
    strongLine('M14 9v5M5.6 19v-5h16.8v5M14 14v5', 1.6),
    strong(box(9.5, 2.8, 9, 7.4, 1.6)),
    ...[2.2, 10.6, 19].map((x) => soft(box(x, 18, 6.8, 6.8, 1.6))),
  ],

  'add-order': adding(clipboard),
  order: managing(clipboard),
  'store-member': members,
  new: newGoods,
  datas: [
    soft('M2.5 7a2 2 0 0 1 2-2h6.2l2.6 3h10.2a2 2 0 0 1 2 2v5h-23z'),
    strong('M2.5 12h23v10.5a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2z'),
    whiteLine('M8 16.4h12M8 20.2h7', 1.7),
  ],
  sale_service: [
    softLine('M5 15v-1.6a9 9 0 0 1 18 0V15', 2.6),
    strong(box(2.6, 13.4, 6, 8.4, 2.2)),
    strong(box(19.4, 13.4, 6, 8.4, 2.2)),
    strongLine('M22.6 21.4c0 2.4-2 3.6-4.4 3.6h-2.6'),
    strong(dot(14.6, 25, 1.7)),
  ],
  'store-data': [
    ...textSheet,
    white(dot(18.6, 18.4, 6.6)),
    strongLine(dot(18.6, 18.4, 4.2), 2),
    strongLine('M21.8 21.6l3.6 3.6', 2.4),
  ],

  channel_resources: adding(network),
  channel_resources_manage: managing(network),
  intended_customer: adding(customer),
  intended_customer_manage: managing(customer),
  personal_month_target2: [
    ...target,
    strongLine('M13 15L21.4 6.6', 1.8),
    strong('M19.4 5.2L23 1.8l.8 2.6 2.6.8L23 8.8l-3-.6z'),
  ],
  store_month_target_manage: [
    strongLine('M10.6 20L8 25.4M17.4 20l2.6 5.4', 1.9),
    soft(box(3, 4, 22, 16.4, 2)),
    strongLine('M2.6 3.8h22.8', 2),
    strongLine('M9 16.4v-4M14 16.4V8M19 16.4v-6', 2.6),
  ],
  audit_target: approved(target),
  'data-panel': [
    soft('M11.8 4.1v5a6 6 0 1 0 6.6 6.9h5a11 11 0 1 1-11.6-11.9z'),
    strong('M14.6 2.4a11 11 0 0 1 11 11h-5a6 6 0 0 0-6-6z'),
  ],
} satisfies Record<string, TileShape[]>;

/**
 * Follows the keys above, so a new picture extends the type by itself.
 */
export type TileName = keyof typeof shapes;

/**
 * Gives all pictures one type. Without it, those made only of filled shapes, such as `truck`,
 * would have no `line` to ask for.
 */
export const tileShapes: Record<TileName, TileShape[]> = shapes;
