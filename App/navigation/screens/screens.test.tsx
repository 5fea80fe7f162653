import { act, render, screen } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Text, View } from 'react-native';
import { lazyScreens } from './lazyScreens';

const Wallet = ({ name }: { name: string }) => <Text>{`${name}’s wallet`}</Text>;

it('shows a screen whose script could not be loaded at first', async () => {
  jest.useFakeTimers();
  const load = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ Wallet });
  const LazyWallet = lazyScreens(load, ['Wallet']).Wallet as ComponentType<{ name: string }>;
  render(
    <View>
      <Suspense fallback={<Text>Loading</Text>}>
        <LazyWallet name="Ann" />
      </Suspense>
    </View>,
  );
  expect(screen.getByText('Loading')).toBeTruthy();
  await act(async () => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Ann’s wallet')).toBeTruthy();
});
