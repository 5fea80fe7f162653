/*
 * Checks that home tiles and rows still fit when the member has set large texts. Each test draws a
 * component with the testing library, turns the resulting JSON into views for the layout engine of
 * the e2e phone, and gets back where each text ends up. Those rectangles are then compared with
 * the width of the screen or with each other. The engine must be prepared before the first test,
 * and its text scale set before each layout.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { ScreenIdsContext } from 'shell/navigation';
import * as engine from '../../../e2e/phone/layout';
import type { View as PlacedView, Props } from '../../../e2e/phone/View';
import { AccountsListRow } from '../netWorth/accountsList/AccountsListRow';
import { NetWorthChangeTile } from '../netWorth/history/NetWorthChangeTile';
import { shouldAnimateNetWorthVar } from '../netWorth/history/shouldAnimateNetWorthVar';
import { TopNumberTileContainer } from './topNumbers/TopNumberTileContainer';
import { TopNumberTileCreditScoreValue, TopNumberTileSubText, TopNumberTileTitle } from './topNumbers/tileParts';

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
  // A view gets a box of its own only at the root or where its parent lays out its content.
  if (!parent || engine.laysOutContent(parent)) view.box = engine.createBox(view);
  engine.updateStyle(view, {});
  // The children must hang on the view before updateContent runs, since that is called for the
  // finished subtree.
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
  // A view scales around its middle unless its origin is the left edge. A frame 100 wide at scale
  // 0.8 loses 20, so its left edge moves 10 to the right.
  const shrinkage = props.transformOrigin === 'left' ? 0 : (frame.width * (scale - ownScale)) / 2;
  const corner = { x: x + scale * frame.x + shrinkage, y: y + scale * frame.y, scale: ownScale };
  // The search stops at the outermost text, so words nested in it count as part of it and not as
  // texts of their own.
  return view.name === 'RCTText' ? [toText(view, corner)] : view.children.flatMap((child) => findTexts(child, corner));
};
/**
 * Lines are counted by height: a frame 96 high with a lineHeight of 24 and texts at scale 2 gives
 * 96 / 48 = 2 lines.
 */
const toText = (view: PlacedView, { x, y, scale }: { x: number; y: number; scale: number }) => ({
  text: engine.textIn(view),
  left: x,
  right: x + scale * view.frame.width,
  bottom: y + scale * view.frame.height,
  lines: view.frame.height / (engine.textScale * view.props.lineHeight),
});

const drawOnPhone = (element: ReactElement, { width, textScale }: { width: number; textScale: number }) => {
  const window = { width, height: 844, scale: 3, fontScale: textScale };
  Dimensions.set({ window, screen: window });
  engine.setTextScale(textScale);
  render(<View style={{ position: 'absolute', width }}>{element}</View>);
  // Reads the drawn tree anew on each call, because the onLayout handlers may have changed it
  // since the last one.
  const layOut = () => {
    const root = place(screen.toJSON());
    engine.layOut(root);
    return root;
  };
  // The first pass only feeds the onLayout handlers. What they set is flushed by act, and the
  // second pass measures the result.
  act(() => tellLayout(layOut()));
  const root = layOut();
  return { height: root.frame.height, texts: findTexts(root) };
};

beforeAll(engine.prepareLayout);

it('a tile grows with its texts', () => {
  const { height, texts } = drawOnPhone(
    <TopNumberTileContainer
      Title={<TopNumberTileTitle title="Credit score" isActivated />}
      onPress={jest.fn()}
      isActivated
      isErrorState={false}
      isWide={false}
    >
      <TopNumberTileCreditScoreValue score={742} isBlocked={false} creditStatus="excellent" />
      <TopNumberTileSubText text="6 points" />
    </TopNumberTileContainer>,
    { width: 171, textScale: 2 },
  );
  // Comparing the whole list first also makes sure that the loop below has texts to check.
  expect(texts.map(({ text }) => text)).toEqual(['Credit score', '742', 'excellent', '6 points']);
  for (const { right, bottom } of texts) {
    expect(right).toBeLessThanOrEqual(171);
    expect(bottom).toBeLessThanOrEqual(height);
  }
});

it('an account keeps its name', () => {
  const { texts } = drawOnPhone(
    <AccountsListRow
      IconComponent={<View style={{ width: 24 }} />}
      titleLabel="First Harbor Bank"
      title="Everyday Checking (4821)"
      lastSyncedTime="Updated 23h ago"
      balance="$3,412.55"
    />,
    { width: 390, textScale: 2 },
  );
  const name = texts.find(({ text }) => text === 'Everyday Checking');
  // A name that isn't found counts as 0 wide and so fails here too.
  expect((name?.right ?? 0) - (name?.left ?? 0)).toBeGreaterThan(150);
});

it.each([1, 2])(
  'a large net worth stays on its line and off the change beside it, with texts of size %d',
  (textScale) => {
    shouldAnimateNetWorthVar(false);
    // The two days differ by 12,256,465 - 12,000,000 = 256,465, which is the change looked for
    // below.
    const history = [12_000_000, 12_256_465].map((value, day) => ({ value, date: `2025-03-0${day + 1}T00:00:00Z` }));
    const { texts } = drawOnPhone(
      <ScreenIdsContext.Provider value={{ containerId: 'net-worth', screenId: 'screen-1', componentName: 'NetWorth' }}>
        <NetWorthChangeTile history={[{ interval: 'ALL', history }]} selectedInterval="ALL" />
      </ScreenIdsContext.Provider>,
      { width: 320, textScale },
    );
    const [total, change] = ['$12,256,465', '$256,465'].map((amount) => texts.find(({ text }) => text === amount));
    expect([total?.lines, change?.lines]).toEqual([1, 1]);
    expect(total?.right).toBeLessThan(change?.left ?? 0);
    expect(change?.right).toBeLessThanOrEqual(320);
  },
);
