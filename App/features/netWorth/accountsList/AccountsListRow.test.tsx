/*
 * Checks that a name keeps enough room among large texts: 390 wide at scale 2 counts as 195, so
 * the figures move below the name.
 */
import { View } from 'react-native';
import { drawOnPhone } from '@/testing/drawOnPhone';
import { AccountsListRow } from './AccountsListRow';

it('keeps its name when texts are large', async () => {
  const { texts } = await drawOnPhone(
    <AccountsListRow
      IconComponent={<View style={{ width: 24 }} />}
      titleLabel="First Harbor Bank"
      title="Everyday Checking (4821)"
      lastSyncedTime="Updated 23h ago"
      balance="$3,412.55"
    />,
    { width: 390, textScale: 2 },
  );
  // The digits are a text of their own, so the name is found without them. A name not found
  // measures 0 and fails.
  const name = texts.find(({ text }) => text === 'Everyday Checking');
  expect((name?.right ?? 0) - (name?.left ?? 0)).toBeGreaterThan(150);
});
