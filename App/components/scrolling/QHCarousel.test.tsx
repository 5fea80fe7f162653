/*
 * Checks which page learns through `VisibilityContext` that it is in view: the initial one, then
 * the one swiped to, and none once the screen is covered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { renderInScreen } from '@/testing/renderInScreen';
import { VisibilityContext } from '../contexts';
import { AppText } from '../text/AppText';
import { QHCarousel } from './QHCarousel';

function Page({ name }: { name: string }) {
  return <AppText>{useContext(VisibilityContext) ? `${name} in view` : name}</AppText>;
}

const WIDTH = 300;
const layOut = () => fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: WIDTH, height: 200 } } });
/**
 * Page 1 lies at an offset of 300. The fake clock then moves on, so that timers started by the
 * scroll can run.
 */
const swipeTo = (page: number) => {
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: page * WIDTH, y: 0 } } });
  act(() => jest.advanceTimersByTime(500));
};
const pagesInView = () => screen.queryAllByText(/in view/).map(({ props }) => props.children);

it('has one page in view, and none while the screen is covered', () => {
  jest.useFakeTimers();
  const onSnapToItem = jest.fn();
  const { setVisible } = renderInScreen(
    <QHCarousel
      data={['Save', 'Spend', 'Borrow']}
      initialItem={2}
      renderItem={({ item }) => <Page name={item} />}
      onSnapToItem={onSnapToItem}
    />,
  );
  layOut();
  // `initialItem` counts from zero, so 2 is the third page.
  expect(pagesInView()).toEqual(['Borrow in view']);
  swipeTo(1);
  expect(pagesInView()).toEqual(['Spend in view']);
  expect(onSnapToItem).toHaveBeenCalledWith(1);

  setVisible(false);
  expect(pagesInView()).toEqual([]);
  // The page is still mounted and has only lost its place in view.
  expect(screen.getByText('Spend')).toBeOnTheScreen();
});
