/*
 * Renders wrappers in a test screen and checks the events that reach analytics. The first two
 * tests cover the events of nested wrappers as the screen is shown and hidden, and a wrapper that
 * is switched off. The last one replaces the measuring of views, because its scroll positions need
 * exact frames.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type Component, useContext } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { Touchable } from '../buttons/Touchable';
import { ImpressionContext } from '../contexts';
import { VisibilityScrollView } from '../scrolling/VisibilityScrollView';
import { ImpressionWrapper } from '.';

jest.useFakeTimers();

const ShownId = () => <Text>{useContext(ImpressionContext)?.impressionId}</Text>;

it('reports each time that it comes into view, and its parts know under which id', () => {
  const { events, setVisible } = renderInScreen(
    <ImpressionWrapper eventType="net_worth_tile_impression" entityName="cash" payload={{ element_position: 2 }}>
      <ImpressionWrapper eventType="element_impression" entityName="balance">
        <ShownId />
      </ImpressionWrapper>
    </ImpressionWrapper>,
  );
  // The outer wrapper comes first, as its `Report` stands before its children.
  expect(events.map(({ payload }) => payload.entity_name)).toEqual(['cash', 'balance']);
  expect(events[0]).toEqual({
    eventType: 'net_worth_tile_impression',
    payload: { entity_name: 'cash', impression_id: expect.any(String), element_position: 2 },
  });
  // `ShownId` reads the nearest context, so it shows the id of the inner wrapper, not of the outer
  // one.
  expect(screen.getByText(String(events[1].payload.impression_id))).toBeOnTheScreen();

  setVisible(true);
  setVisible(false);
  // The screen was in view already, and hiding it reports nothing, so there are still two events.
  expect(events).toHaveLength(2);
  setVisible(true);
  expect(events).toHaveLength(4);
  expect(events[2].payload.impression_id).not.toBe(events[0].payload.impression_id);
});

it('leaves what happens inside to the impression around it when it is switched off', () => {
  const onPress = jest.fn();
  const { events } = renderInScreen(
    <ImpressionWrapper eventType="element_impression" disableEventEmission>
      <Touchable onPress={onPress}>
        <Text>Open</Text>
      </Touchable>
    </ImpressionWrapper>,
  );
  fireEvent.press(screen.getByText('Open'));
  expect(events).toEqual([]);
  // The press carries the id of the screen, because the wrapper adds no context of its own.
  expect(onPress).toHaveBeenCalledWith({ navigationSourceImpressionId: 'impression-of-the-screen' });
});

it('counts in a scroll view only while a part of it lies in the window', () => {
  const TILE = { top: 1000, height: 100 };
  let offset = 0;
  const phone = View.prototype as unknown as { measureInWindow(callback: (...frame: number[]) => void): void };
  // The view with an absolute position acts as the origin of the content, any other as the tile.
  // Both move with the offset, so their difference stays the same: at 401 it is 599 - (-401) =
  // 1000.
  jest.spyOn(phone, 'measureInWindow').mockImplementation(function (this: Component<ViewProps>, callback) {
    const isOrigin = StyleSheet.flatten(this.props.style)?.position === 'absolute';
    if (isOrigin) callback(0, -offset, 0, 0);
    else callback(0, TILE.top - offset, 300, TILE.height);
  });
  const { events } = renderInScreen(
    <VisibilityScrollView testID="page">
      <ImpressionWrapper eventType="element_impression">
        <Text>Tile</Text>
      </ImpressionWrapper>
    </VisibilityScrollView>,
  );
  const page = screen.getByTestId('page');
  const scrollTo = (y: number) => {
    // Set before the event, so that a measurement which the scroll sets off finds the new place.
    offset = y;
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { x: 0, y } } });
    act(() => jest.advanceTimersByTime(100));
    return events.length;
  };
  expect(events).toEqual([]);
  // Until this layout arrives the window has no size, and nothing counts as in view.
  fireEvent(page, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 600 } } });

  // At 400 the window ends at 1000, where the tile starts, and touching is not enough. At 1099 one
  // point is left, at 1100 none; leaving adds no event, and coming back at 900 adds the second.
  expect(scrollTo(400)).toBe(0);
  expect(scrollTo(401)).toBe(1);
  expect(scrollTo(1099)).toBe(1);
  expect(scrollTo(1100)).toBe(1);
  expect(scrollTo(900)).toBe(2);
});
