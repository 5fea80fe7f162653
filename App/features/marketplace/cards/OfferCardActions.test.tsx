/*
 * Draws the actions at a set width and text scale, then checks the wording and spacing of the
 * small print beneath the buttons.
 */
import { drawOnPhone } from '@/testing/drawOnPhone';
import type { ProductOffer } from '../offers/ProductOffer';
import { OfferCardActions } from './OfferCardActions';

it('writes its small print as one sentence', async () => {
  const offer = {
    cta: { text: 'Learn more', subtext: "on Northlight Savings's website" },
    federallyInsuredAnnotation: 'Member FDIC',
  } as ProductOffer;
  const { texts } = await drawOnPhone(<OfferCardActions offer={offer} onApply={jest.fn()} />, {
    width: 300,
    textScale: 1,
  });
  // The small print is drawn after the button, so its two parts are the last two texts.
  const [partner, insurance] = texts.slice(-2);
  expect([partner.text, insurance.text]).toEqual(['on Northlight Savings,', 'Member FDIC']);
  expect(insurance.left - partner.right).toBe(4);
});
