/*
 * Mounts FeatureScreen through the real navigation host and checks that it ends up showing the
 * right screen. The first test goes through the failure path: the script is refused once, the
 * placeholder stands in, and loadFeature's retry brings the screen. The second uses the real
 * shared script. Both run on fake timers, because the retry waits on a timeout, and loadedFeatures
 * keeps what one test has loaded for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Navigation, NavigationHost } from 'shell/navigation';
import { Buttons } from '@/navigation/buttons';
import { createTestStore } from '@/testing/createTestStore';
import { FeatureScreen } from './FeatureScreen';
import { FEATURE_SCRIPTS } from './featureScripts';

const Wallet = ({ name }: { name: string }) => <Text>{`${name}’s wallet`}</Text>;

it('shows a screen whose script could not be loaded at first, and has a menu meanwhile', async () => {
  jest.useFakeTimers();
  const present = jest.spyOn(Navigation, 'present').mockResolvedValue({ containerId: 'menu', screenIds: [] });
  // The first call rejects and later ones resolve, so exactly one round of the retry is needed.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ MyWalletScreen: Wallet });
  jest.spyOn(FEATURE_SCRIPTS, 'wallet').mockImplementation(load);
  Navigation.register({}, createTestStore(), FeatureScreen);
  const topBar = { leftButton: Buttons.menuButton };
  await Navigation.setSingleRoot([
    { componentName: 'MyWalletScreen', route: 'wallet', topBar, passProps: { name: 'Ann' } },
  ]);
  render(<NavigationHost />);
  expect(screen.queryByText('Ann’s wallet')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Menu' }));
  expect(present.mock.lastCall?.[1]).toMatchObject({ componentName: 'MoreScreen' });

  // The retry comes after 3000 ms, so 5000 ms takes in the delay and the second load; act lets the
  // resulting state change render.
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Ann’s wallet')).toBeTruthy();
});

it('takes a screen that no config names from the shared ones', async () => {
  jest.useFakeTimers();
  Navigation.register({}, createTestStore(), FeatureScreen);
  const passProps = { title: 'All set, Ann!', cta: 'Done', onSubmit: jest.fn() };
  await Navigation.setSingleRoot([{ componentName: 'ConfirmationScreen', route: 'confirmation', passProps }]);
  render(<NavigationHost />);
  await act(async () => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('All set, Ann!')).toBeTruthy();
});
