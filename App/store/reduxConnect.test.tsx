/*
 * Renders a connected component on a test store and checks that it redraws with the store's values
 * until `willDestroy` freezes what it shows.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import type { NETWORK_STATUS } from '@/constants/network';
import { networkStatusChanged } from '@/store/actions';
import { createTestStore } from '@/testing/createTestStore';
import { reduxConnect } from './reduxConnect';

const Network = reduxConnect((state) => ({ status: state.appStatus.networkStatus }))(
  ({ label, status }: { label: string; status?: string; willDestroy?: boolean }) => <Text>{`${label} ${status}`}</Text>,
);

it('follows the store and its parent until it is about to go', () => {
  const store = createTestStore();
  const draw = (label: string, willDestroy?: boolean) => (
    <Provider store={store as Store}>
      <Network label={label} willDestroy={willDestroy} />
    </Provider>
  );
  const report = (networkStatus: keyof typeof NETWORK_STATUS) =>
    act(() => void store.dispatch(networkStatusChanged({ networkStatus })));

  const { rerender } = render(draw('now'));
  report('ONLINE');
  expect(screen.getByText('now ONLINE')).toBeOnTheScreen();
  // The new label and the flag arrive in one render, and `isSame` calls the properties equal as
  // soon as the next ones carry `willDestroy`. So "leaving" never shows, and neither does OFFLINE
  // afterwards.
  rerender(draw('leaving', true));
  report('OFFLINE');
  expect(screen.getByText('now ONLINE')).toBeOnTheScreen();
});
