/** What the player reads of a view's properties; the layout reads the rest of its style. */
export interface Props {
  text?: string;
  placeholder?: string;
  accessibilityLabel?: string;
  numberOfLines?: number;
  fontSize?: number;
  lineHeight?: number;
  editable?: boolean;
  autoFocus?: boolean;
  keyboardType?: string;
  mostRecentEventCount?: number;
  contentOffset?: Partial<Point>;
  snapToInterval?: number;
  automaticallyAdjustKeyboardInsets?: boolean;
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only';
  overflow?: string;
  display?: string;
  zIndex?: number;
  activityState?: number;
  transform?: Record<string, unknown>[];
  source?: Picture | Picture[];
  [other: string]: unknown;
}

interface Picture {
  uri?: string;
}

export interface Point {
  x: number;
  y: number;
}

export interface Frame extends Point {
  width: number;
  height: number;
}

/** A view as React Native hands it over. Every change makes a new one with the same tag. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  /** React's side of the view, which hears its events. */
  instance: unknown;
  children: View[];
  parent?: View;
  /** Where it stands in its parent; missing inside of a text or a drawing. */
  frame?: Frame;
  /** Where it stands on the screen, as far as everything is scrolled and moved. */
  at: Point;
}

export const isText = ({ name }: View) => name === 'RCTText';
export const isField = ({ name }: View) => /TextInput/.test(name);
export const isScroll = ({ name }: View) => /ScrollView$/.test(name);
export const isDrawing = ({ name }: View) => /^RNSVG(Svg|$)/.test(name);

export const labelOf = ({ props }: View) => props.accessibilityLabel ?? props.placeholder ?? '';

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? (view.props.text ?? '') : view.children.map(textOf).join('');

export const isWithin = (view: View | undefined, outer: View): boolean =>
  !!view && (view.tag === outer.tag || isWithin(view.parent, outer));
