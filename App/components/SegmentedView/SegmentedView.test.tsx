/*
 * Drives `SegmentedView` through a parent that holds the selected key, as a screen would. The
 * segments' callbacks and the parent write to one shared list, `heard`, whose order the first test
 * checks along with the page impressions.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderInScreen } from '@/testing/renderInScreen';
import { AppText } from '../text/AppText';
import type { SegmentConfig } from './Segment';
import { SegmentedView } from './SegmentedView';

const heard: string[] = [];
// Empties the array in place, because the callbacks below hold on to this very one.
beforeEach(() => heard.splice(0));

/**
 * Its count lives only in its own state, so it would start again at 0 if the segment were
 * unmounted.
 */
function Counter() {
  const [count, setCount] = useState(0);
  return <AppText onPress={() => setCount(count + 1)}>{`Pressed ${count} times`}</AppText>;
}

/**
 * Covers a component and an element as content, and segments with a filled, an empty and no
 * impression config.
 */
const SEGMENTS: SegmentConfig[] = [
  {
    segmentKey: 'upcoming',
    segmentTitle: 'Upcoming',
    SegmentComponent: Counter,
    pageImpressionConfig: { payloadFields: { event_type: 'bills_page_impression' } },
    onBecameVisible: () => heard.push('sees upcoming'),
  },
  {
    segmentKey: 'all-bills',
    segmentTitle: 'All bills',
    SegmentComponent: <AppText>Rent</AppText>,
    pageImpressionConfig: {},
    onBecameVisible: () => heard.push('sees all-bills'),
    showNewBadge: true,
  },
  { segmentKey: 'help', segmentTitle: 'Help', SegmentComponent: () => <AppText>Call us</AppText> },
];

function Bills({ initialKey = 'upcoming' }) {
  const [key, setKey] = useState(initialKey);
  return (
    <SegmentedView
      currentSegmentKey={key}
      segmentConfigs={SEGMENTS}
      onChangeSegment={(segmentKey) => {
        heard.push(`changed to ${segmentKey}`);
        // The key is undefined when the newly selected index matches no segment.
        if (segmentKey) setKey(segmentKey);
      }}
    />
  );
}

/**
 * A pattern, since a tab with a badge holds more text than its title.
 */
const pressTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name: new RegExp(name) }));

it('shows one segment at a time and keeps the state of the others', () => {
  const { events, setVisible } = renderInScreen(<Bills />);
  fireEvent.press(screen.getByText('Pressed 0 times'));
  expect(screen.queryByText('Rent')).toBeNull();

  pressTab('All bills');
  expect(screen.getByText('Rent')).toBeOnTheScreen();
  expect(screen.queryByText('Pressed 1 times')).toBeNull();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(/All bills/);
  // The press reports the change once and the effect once more after the new key has arrived; only
  // then is the segment told that it is visible. Nothing came from `upcoming`, which was in view
  // from the start.
  expect(heard).toEqual(['changed to all-bills', 'changed to all-bills', 'sees all-bills']);

  setVisible(false);
  setVisible(true);
  // Hiding the screen clears the visible key, so showing it again counts as becoming visible,
  // though no segment was changed. The slice skips the three entries checked above.
  expect(heard.slice(3)).toEqual(['sees all-bills']);

  pressTab('Help');
  pressTab('Upcoming');
  expect(screen.getByText('Pressed 1 times')).toBeOnTheScreen();
  // `all_bills` is there twice, for the press and for the return of the screen. `help` has no
  // config and is missing.
  expect(events.map(({ eventType, payload }) => [eventType, payload.entity_name])).toEqual([
    ['bills_page_impression', 'upcoming'],
    ['page_impression', 'all_bills'],
    ['page_impression', 'all_bills'],
    ['bills_page_impression', 'upcoming'],
  ]);
});

it('shows none for a key that no segment has', () => {
  renderInScreen(<Bills initialKey="gone" />);
  expect(screen.queryByRole('tab', { selected: true })).toBeNull();
  expect(screen.queryByText('Rent')).toBeNull();
  pressTab('All bills');
  expect(screen.getByText('Rent')).toBeOnTheScreen();
});
