/*
 * Draws the tile on a narrow phone, with normal and with doubled text, and checks where the two
 * amounts end up.
 */
import { drawOnPhone } from '@/testing/drawOnPhone';
import { NetWorthChangeTile } from './NetWorthChangeTile';
import { shouldAnimateNetWorthVar } from './shouldAnimateNetWorthVar';

it.each([1, 2])(
  'a large net worth stays on its line and off the change beside it, with texts of size %d',
  async (textScale) => {
    // Without animation the amounts are plain texts, which can be found whole below.
    shouldAnimateNetWorthVar(false);
    // The change is 12,256,465 - 12,000,000 = 256,465, the second amount looked for.
    const history = [12_000_000, 12_256_465].map((value, day) => ({ value, date: `2025-03-0${day + 1}T00:00:00Z` }));
    const { texts } = await drawOnPhone(
      <NetWorthChangeTile history={[{ interval: 'ALL', history }]} selectedInterval="ALL" />,
      { width: 320, textScale },
    );
    const [total, change] = ['$12,256,465', '$256,465'].map((amount) => texts.find(({ text }) => text === amount));
    expect([total?.lines, change?.lines]).toEqual([1, 1]);
    expect(total?.right).toBeLessThan(change?.left ?? 0);
    expect(change?.right).toBeLessThanOrEqual(320);
  },
);
