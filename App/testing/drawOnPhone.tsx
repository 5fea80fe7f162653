/*
 * Renders an element, copies the resulting JSON tree into views of the layout engine, and measures
 * them. Layout runs twice, since components may change once they learn their size through
 * `onLayout`. The second result is then walked from the root to find each text's edges and line
 * count.
 */
import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import * as engine from '../../e2e/phone/layout';
import type { View as PlacedView, Props } from '../../e2e/phone/View';
import { renderInScreen } from './renderInScreen';

interface Drawn {
  type: string;
  props: Props;
  children: (Drawn | string)[] | null;
}

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

/** Gives what was drawn to the phone's own layout engine. */
const place = (drawn: Drawn | string, parent?: PlacedView): PlacedView => {
  const isWord = typeof drawn === 'string';
  const view: PlacedView = {
    tag: 0,
    name: isWord ? 'RCTRawText' : drawn.type.replace(/^Text$/, 'RCTText'),
    props: isWord ? { text: drawn } : { ...drawn.props, ...StyleSheet.flatten(drawn.props.style) },
    parent,
    children: [],
    frame: NOWHERE,
    scrolled: { x: 0, y: 0 },
  };
  // The root gets a box, and so does a child whose parent lays out its content; other views go
  // without.
  if (!parent || engine.laysOutContent(parent)) view.box = engine.createBox(view);
  engine.updateStyle(view, {});
  // The view must exist before its children, who refer to it as their parent, and its content is
  // updated only once they are in place.
  if (!isWord) view.children = (drawn.children ?? []).map((child) => place(child, view));
  engine.updateContent(view);
  return view;
};

const tellLayout = (view: PlacedView) => {
  view.props.onLayout?.({ nativeEvent: { layout: view.frame } });
  view.children.forEach(tellLayout);
};

/** Where each text is seen, on the scale at which it is drawn. */
const findTexts = (view: PlacedView, { x, y, scale } = { x: 0, y: 0, scale: 1 }): ReturnType<typeof toText>[] => {
  const { frame, props } = view;
  const ownScale = scale * (props.transform?.[0]?.scale ?? 1);
  // Scaling keeps the centre in place unless the origin is 'left'. A view 100 wide at x 10, scaled
  // to 0.8, moves in by 100 * 0.2 / 2 = 10 and spans 20 to 100; from the left it spans 10 to 90.
  const shrinkage = props.transformOrigin === 'left' ? 0 : (frame.width * (scale - ownScale)) / 2;
  const corner = { x: x + scale * frame.x + shrinkage, y: y + scale * frame.y, scale: ownScale };
  // The search stops at a text, so texts nested in it get no entry of their own.
  return view.name === 'RCTText' ? [toText(view, corner)] : view.children.flatMap((child) => findTexts(child, corner));
};
/**
 * `lines` divides unscaled sizes: a height of 72 at text scale 1.5 and line height 24 gives 72 /
 * 36 = 2. Without a `lineHeight` it is NaN.
 */
const toText = (view: PlacedView, { x, y, scale }: { x: number; y: number; scale: number }) => ({
  text: engine.textIn(view),
  left: x,
  right: x + scale * view.frame.width,
  bottom: y + scale * view.frame.height,
  lines: view.frame.height / (engine.textScale * view.props.lineHeight),
});

/** For tests of how large texts fit: draws a component as in a screen, and lays it out as phones do. */
export const drawOnPhone = async (
  element: ReactElement,
  { width, textScale }: { width: number; textScale: number },
) => {
  await engine.prepareLayout(textScale);
  const window = { width, height: 844, scale: 3, fontScale: textScale };
  // Set before rendering, so that components read this width and font scale on their first draw.
  Dimensions.set({ window, screen: window });
  renderInScreen(<View style={{ position: 'absolute', width }}>{element}</View>);
  const layOut = () => {
    const root = place(screen.toJSON());
    engine.layOut(root);
    return root;
  };
  // `act` applies the state changes that the `onLayout` handlers cause, so the next layout sees
  // the tree they lead to.
  act(() => tellLayout(layOut()));
  const root = layOut();
  return { height: root.frame.height, texts: findTexts(root) };
};
