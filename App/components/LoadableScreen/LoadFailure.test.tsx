/*
 * Draws the failure message in two layouts and compares where its first text ends, to show that
 * room covered by a top bar is left out of the centring.
 */
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '@/testing/createTestStore';
import { drawOnPhone } from '@/testing/drawOnPhone';
import { LoadFailureMessage } from './LoadFailure';

const TOP_BAR = 44;

it('stands as high on a screen under the top bar as on one below it', async () => {
  const findTop = async (height: number, coveredHeight: number) => {
    const { texts } = await drawOnPhone(
      <SafeAreaInsetsContext.Provider value={{ top: coveredHeight, bottom: 0, left: 0, right: 0 }}>
        <Provider store={createTestStore()}>
          <View style={{ height }}>
            <LoadFailureMessage />
          </View>
        </Provider>
      </SafeAreaInsetsContext.Provider>,
      { width: 390, textScale: 1 },
    );
    return texts[0].bottom;
  };
  // With 44 covered, a height of 800 leaves 756. The text must stand where it stands in an
  // uncovered 756, moved down by 44.
  expect(await findTop(800, TOP_BAR)).toBe(TOP_BAR + (await findTop(800 - TOP_BAR, 0)));
});
