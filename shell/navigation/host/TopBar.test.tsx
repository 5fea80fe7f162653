/*
 * Checks that a worded button on the right ends 16 from the window's edge.
 */
import { drawOnPhone } from '@/testing/drawOnPhone';
import type { ScreenContext } from '../types';
import { TopBar } from './TopBar';

it('ends its words where the texts of a screen end', async () => {
  const payload = { topBar: { title: 'My cards', rightButtons: [{ id: 'expand', title: 'Expand' }] }, passProps: {} };
  const { texts } = await drawOnPhone(
    <TopBar containerId="tab" payload={payload as unknown as ScreenContext['payload']} />,
    { width: 390, textScale: 1 },
  );
  // The bar's padding of 4 and the worded button's 12 make the 16.
  expect(texts.find(({ text }) => text === 'Expand')?.right).toBe(390 - 16);
});
