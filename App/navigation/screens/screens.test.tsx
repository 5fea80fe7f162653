/*
 * Checks that a lazily loaded screen recovers by itself from a failed load and still gets its
 * properties.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { lazyScreens } from './lazyScreens';

const Wallet = ({ name }: { name: string }) => <Text>{`${name}’s wallet`}</Text>;

it('shows a screen whose script could not be loaded at first', async () => {
  jest.useFakeTimers();
  // Fails once, then succeeds, so the screen appears only if `loadPatiently` calls `load` again.
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ Wallet });
  const LazyWallet = lazyScreens(load, ['Wallet']).Wallet as ComponentType<{ name: string }>;
  render(<LazyWallet name="Ann" />);
  expect(screen.queryByText('Ann’s wallet')).toBeNull();
  // Longer than the retry delay of 3000 ms, so the second attempt has run.
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Ann’s wallet')).toBeTruthy();
});
