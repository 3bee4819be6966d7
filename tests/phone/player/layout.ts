/*
 * Turns the tree of views into Yoga boxes, has Yoga calculate them and copies the results back as
 * each view's `frame`. `setters` maps the names of style properties to Yoga calls, and `boxOf`
 * applies them and decides who measures itself and who has children. The boxes live for one pass;
 * the loaded Yoga and its config are shared by all passes.
 */
import {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout/load';
import { measureText } from './measureText';
import { isDrawing, isField, isScroll, isText, type View } from './view';

/** Hands one property of a style to Yoga, which knows by itself that a special one overrules a general one. */
type Setter = (box: YogaNode, value: never) => void;

/** A word of a style, such as "flex-start", in Yoga's own spelling. */
const word =
  <T>(words: Record<string, T | string>, set: (box: YogaNode, value: T) => void): Setter =>
  (box, value: string) => {
    // "flex-start" becomes "FlexStart" and "space-between" becomes "SpaceBetween". "nowrap" has no
    // dash to go by, so it gets one first and ends as "NoWrap".
    const name = value
      .replace('nowrap', 'no-wrap')
      .replace(/(^|-)(\w)/g, (_, _dash, first) => first.toUpperCase());
    set(box, words[name] as T);
  };

const setters: Record<string, Setter> = {
  width: (box, value) => box.setWidth(value),
  height: (box, value) => box.setHeight(value),
  minWidth: (box, value) => box.setMinWidth(value),
  minHeight: (box, value) => box.setMinHeight(value),
  maxWidth: (box, value) => box.setMaxWidth(value),
  maxHeight: (box, value) => box.setMaxHeight(value),
  aspectRatio: (box, value) => box.setAspectRatio(value),
  flex: (box, value) => box.setFlex(value),
  flexGrow: (box, value) => box.setFlexGrow(value),
  flexShrink: (box, value) => box.setFlexShrink(value),
  flexBasis: (box, value) => box.setFlexBasis(value),
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
  inset: (box, value) => box.setPosition(Edge.All, value),
  flexDirection: word(FlexDirection, (box, value: FlexDirection) => box.setFlexDirection(value)),
  flexWrap: word(Wrap, (box, value: Wrap) => box.setFlexWrap(value)),
  justifyContent: word(Justify, (box, value: Justify) => box.setJustifyContent(value)),
  alignItems: word(Align, (box, value: Align) => box.setAlignItems(value)),
  alignSelf: word(Align, (box, value: Align) => box.setAlignSelf(value)),
  alignContent: word(Align, (box, value: Align) => box.setAlignContent(value)),
  display: word(Display, (box, value: Display) => box.setDisplay(value)),
  position: word(PositionType, (box, value: PositionType) => box.setPositionType(value)),
  overflow: word(Overflow, (box, value: Overflow) => box.setOverflow(value)),
};
for (const side of [
  '',
  'Left',
  'Top',
  'Right',
  'Bottom',
  'Start',
  'End',
  'Horizontal',
  'Vertical',
] as const) {
  // The empty side stands for all edges: `margin` sets `Edge.All`, `marginLeft` sets `Edge.Left`.
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = (box, value) => box.setMargin(edge, value);
  setters[`padding${side}`] = (box, value) => box.setPadding(edge, value);
  setters[`border${side}Width`] = (box, value) => box.setBorder(edge, value);
}
for (const side of ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const)
  setters[side.toLowerCase()] = (box, value) => box.setPosition(Edge[side], value);

/** Lays out the views as React Native does on a phone, and writes to each where it stands in its parent. */
export async function createLayout(scale: number) {
  // Loading is the one asynchronous step, so the function returned below can lay out
  // synchronously.
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // Yoga rounds to whole pixels of the device: at a scale of 2, frames fall on half points.
  config.setPointScaleFactor(scale);
  // Keeps Yoga's older deviations from the web's flexbox, as React Native does by default.
  config.setErrata(Errata.All);

  function boxOf(view: View, boxes: Map<View, YogaNode>) {
    const box = yoga.Node.createWithConfig(config);
    boxes.set(view, box);
    // Props that have no setter, such as handlers or colours, are passed over.
    for (const [name, value] of Object.entries(view.props))
      if (value != null) setters[name]?.(box, value as never);
    // Comes after the props, so it wins over an `overflow` from the style.
    if (isScroll(view)) box.setOverflow(Overflow.Scroll);
    if (isText(view)) {
      const measure = measureText(view);
      // Yoga gives no usable width when there is no limit; with Infinity the text breaks at its
      // own line breaks alone.
      box.setMeasureFunc((width, mode) => measure(mode === MeasureMode.Undefined ? Infinity : width));
    } else if (isField(view)) {
      // A field fills the width it is offered and is one line high: 19.6 at the default size of
      // 14.
      box.setMeasureFunc((width) => ({ width, height: (view.props.fontSize ?? 14) * 1.4 }));
    } else if (/^(AndroidProgressBar|ActivityIndicatorView)$/.test(view.name)) {
      if (view.props.width == null) box.setWidth(20);
      if (view.props.height == null) box.setHeight(20);
    } else if (!isDrawing(view)) {
      // Yoga allows no children in a box that measures itself. What is inside texts, fields,
      // spinners and drawings gets no box, and so no frame from here.
      for (const [index, child] of view.children.entries()) box.insertChild(boxOf(child, boxes), index);
    }
    return box;
  }

  return (root: View) => {
    const boxes = new Map<View, YogaNode>();
    const top = boxOf(root, boxes);
    // No outer size is given, so the root's own width and height decide.
    top.calculateLayout(undefined, undefined, Direction.LTR);
    for (const [view, box] of boxes) {
      // Relative to the parent's box, not to the screen. This `top` is a number and hides the root
      // box within the loop.
      const { left, top, width, height } = box.getComputedLayout();
      view.frame = { x: left, y: top, width, height };
    }
    // Yoga's nodes lie in WebAssembly memory, which garbage collection does not reach; they may go
    // once the frames have been copied.
    top.freeRecursive();
  };
}
