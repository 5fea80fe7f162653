/*
 * Lays out a tree of views with Yoga and writes the resulting places and sizes back into their
 * frames. Each view with a box owns one Yoga node: createBox makes it, then updateStyle and
 * updateContent carry over the differences between old and new props and children. layOut
 * calculates from the root and reads back the boxes that Yoga has laid out anew. prepareLayout has
 * to finish before the first createBox, because both share the module's yoga and config.
 */
import {
  Align,
  BoxSizing,
  type Config,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
  type Yoga,
} from 'yoga-layout/load';
import { isField, isModal, isScrollView, isSwitch, isText, type Props, type ShadowNode, type View } from './View';

/**
 * In points, not pixels. The root box, modals and the screen figures of createReactModules take
 * their size from here, so they agree.
 */
export const WINDOW = { width: 390, height: 844 };

/** How large the member has set the phone's texts, 1 being usual. */
export let textScale = 1;

/** React Native's own engine, the same that runs on phones. */
let yoga: Yoga;
let config: Config;

/**
 * Sets the scale at each call but loads Yoga just once, with config as the mark that this is done.
 * Boxes measured earlier keep their size until they are marked dirty.
 */
export const prepareLayout = async (scale = 1) => {
  textScale = scale;
  if (config) return;
  yoga = await loadYoga();
  config = yoga.Config.create();
  config.setErrata(Errata.All);
};

// biome-ignore lint/suspicious/noExplicitAny: a style holds what its name says
type Apply = (box: Node, value: any) => void;

/** "space-between" is `SpaceBetween`. */
const oneOf =
  (values: Record<string, number | string>, initial: number, set: (box: Node, value: number) => void): Apply =>
  (box, value?: string) => {
    // "flex-start" becomes "FlexStart". A name that the enum lacks falls back to the initial
    // value: "nowrap" becomes "Nowrap", isn't found, and ends as NoWrap.
    const name = value?.replace(/(^|-)./g, (start) => start.slice(-1).toUpperCase()) ?? '';
    set(box, Number(values[name] ?? initial));
  };

const EDGES = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
};

/**
 * Every setter must also cope with undefined, which setStyle passes to take a style back. Props
 * without an entry here, such as colours, don't touch the box.
 */
const STYLES: Record<string, Apply> = {
  width: (box, value) => box.setWidth(value),
  height: (box, value) => box.setHeight(value),
  minWidth: (box, value) => box.setMinWidth(value),
  minHeight: (box, value) => box.setMinHeight(value),
  maxWidth: (box, value) => box.setMaxWidth(value),
  maxHeight: (box, value) => box.setMaxHeight(value),
  flex: (box, value) => box.setFlex(value),
  flexGrow: (box, value) => box.setFlexGrow(value),
  flexShrink: (box, value) => box.setFlexShrink(value),
  flexBasis: (box, value) => box.setFlexBasis(value ?? 'auto'),
  // Text such as "1.5" is turned into a number. Undefined goes through as it is, since
  // Number(undefined) would be NaN.
  aspectRatio: (box, value) => box.setAspectRatio(value === undefined ? undefined : Number(value)),
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
  alignItems: oneOf(Align, Align.Stretch, (box, value) => box.setAlignItems(value)),
  alignSelf: oneOf(Align, Align.Auto, (box, value) => box.setAlignSelf(value)),
  alignContent: oneOf(Align, Align.FlexStart, (box, value) => box.setAlignContent(value)),
  justifyContent: oneOf(Justify, Justify.FlexStart, (box, value) => box.setJustifyContent(value)),
  flexDirection: oneOf(FlexDirection, FlexDirection.Column, (box, value) => box.setFlexDirection(value)),
  flexWrap: oneOf(Wrap, Wrap.NoWrap, (box, value) => box.setFlexWrap(value)),
  position: oneOf(PositionType, PositionType.Relative, (box, value) => box.setPositionType(value)),
  display: oneOf(Display, Display.Flex, (box, value) => box.setDisplay(value)),
  overflow: oneOf(Overflow, Overflow.Visible, (box, value) => box.setOverflow(value)),
  boxSizing: oneOf(BoxSizing, BoxSizing.BorderBox, (box, value) => box.setBoxSizing(value)),
};
// Left gives marginLeft, paddingLeft, borderLeftWidth and left. Yoga numbers the six single sides
// up to End, so Horizontal lies beyond them and gives insetHorizontal instead.
for (const [name, edge] of Object.entries(EDGES)) {
  STYLES[`margin${name}`] = (box, value) => box.setMargin(edge, value);
  STYLES[`padding${name}`] = (box, value) => box.setPadding(edge, value);
  STYLES[`border${name}Width`] = (box, value) => box.setBorder(edge, value);
  const isSide = edge <= Edge.End;
  STYLES[isSide ? name.toLowerCase() : `inset${name}`] = (box, value) => box.setPosition(edge, value);
}

/**
 * Values are compared by identity, so props have to be replaced, not changed in place. From {
 * width: 10, flex: 1 } to { width: 10 }, the width is left alone and flex is reset by the second
 * loop.
 */
const setStyle = (box: Node, before: Props, after: Props) => {
  if (before === after) return;
  for (const name of Object.keys(after)) {
    if (before[name] !== after[name]) STYLES[name]?.(box, after[name] ?? undefined);
  }
  for (const name of Object.keys(before)) if (!(name in after)) STYLES[name]?.(box, undefined);
};

export const textIn = ({ name, props, children }: ShadowNode | View): string =>
  name === 'RCTRawText' ? props.text : (children as (ShadowNode | View)[]).map(textIn).join('');

/**
 * With the phone at 2 and a maximum of 1.5, the text grows by 1.5. A maximum of 0 or none sets no
 * limit.
 */
const scaleOf = ({ props }: View) =>
  props.allowFontScaling === false ? 1 : Math.min(textScale, props.maxFontSizeMultiplier || Infinity);

/** No font is at hand, but letters are half as wide as high. */
const measureText = (view: View, width: number) => {
  const scale = scaleOf(view);
  // The largest font size of the view and its direct children counts for the whole text, and 14
  // where none is set.
  const sizes = [view, ...view.children].map(({ props }) => props.fontSize).filter(Boolean);
  const size = scale * (sizes.length ? Math.max(...sizes) : 14);
  const widths = (isField(view) ? 'One line' : textIn(view)).split('\n').map((text) => text.length * size * 0.5);
  // "Hello" at size 14 is 5 × 14 × 0.5 = 35 wide, so a width of 20 needs two lines, 2 × 14 × 1.2 =
  // 33.6 high. An empty line still counts as one.
  const lines = widths.reduce((count, line) => count + Math.max(1, Math.ceil(line / width)), 0);
  return {
    width: Math.min(width, Math.max(...widths)),
    height:
      Math.min(lines, view.props.numberOfLines || lines) *
      (view.props.lineHeight ? scale * view.props.lineHeight : size * 1.2),
  };
};

const isMeasured = (view: View) => isText(view) || isField(view) || isSwitch(view);

/** Drawings and texts arrange what is in them by themselves. */
export const laysOutContent = (view: View) => !isMeasured(view) && !view.name.includes('SvgView');

/**
 * The measure function holds the view itself, so it reads the props and children of the moment.
 * Yoga allows no children in a box that measures itself; updateContent keeps to that.
 */
export const createBox = (view: View): Node => {
  const box = yoga.Node.create(config);
  if (isSwitch(view)) box.setMeasureFunc(() => ({ width: 51, height: 31 }));
  else if (isMeasured(view)) {
    // Without a limit Yoga gives no usable width. Infinity then keeps each line of the text whole.
    box.setMeasureFunc((width, mode) => measureText(view, mode === MeasureMode.Undefined ? Infinity : width));
  }
  // A modal leaves its parent's flow and fills the window, wherever it stands in the tree.
  if (isModal(view)) setStyle(box, {}, { position: 'absolute', ...WINDOW });
  return box;
};

export const updateStyle = ({ box, props }: View, before: Props) => {
  if (box) setStyle(box, before, props);
};

export const updateContent = (view: View, before: View[] = []) => {
  const { box, children } = view;
  if (!box) return;
  // Yoga remembers a measured size, so changed text would keep its old one without this.
  if (isMeasured(view)) return box.markDirty();
  // Boxes before the first difference stay. From [A, B, C] to [A, C], B and C are taken out and C
  // is put in at 1. Removal comes first, because Yoga refuses a child that still has a parent.
  const change = before.findIndex((child, at) => child !== children[at]);
  const kept = change < 0 ? before.length : change;
  for (const child of before.slice(kept)) if (child.box) box.removeChild(child.box);
  for (const [at, child] of children.entries()) if (at >= kept && child.box) box.insertChild(child.box, at);
};

/** Answers the views that have another place or size than before. */
export const layOut = (root: View): View[] => {
  const moved: View[] = [];
  const read = (view: View) => {
    const { box } = view;
    // A box that Yoga hasn't laid out again ends the descent, and so does a view without a box.
    if (!box?.hasNewLayout()) return;
    // Yoga doesn't clear this flag itself; left set, the box would be read again after every
    // calculation.
    box.markLayoutSeen();
    const { left, top, width, height } = box.getComputedLayout();
    const { frame } = view;
    if (frame.x !== left || frame.y !== top || frame.width !== width || frame.height !== height) {
      view.frame = { x: left, y: top, width, height };
      moved.push(view);
    }
    // Children are read even if this frame is the same, since they may have moved within it.
    // Frames are relative to the parent.
    for (const child of view.children) read(child);
  };
  root.box?.calculateLayout(WINDOW.width, WINDOW.height, Direction.LTR);
  read(root);
  return moved;
};

/** Before it, an iPhone has the sign that something is loaded anew. */
export const contentOf = (scroll: View) => scroll.children.at(-1);

/** How far a scroll view can be scrolled. */
export const scrollRange = (view: View) => {
  // Rests on the frames of the last layOut. Content 2000 high in a view of 844 gives y = 1156;
  // content that fits gives 0.
  const content = contentOf(view);
  if (!isScrollView(view) || !content) return { x: 0, y: 0 };
  return {
    x: Math.max(0, content.frame.width - view.frame.width),
    y: Math.max(0, content.frame.height - view.frame.height),
  };
};
