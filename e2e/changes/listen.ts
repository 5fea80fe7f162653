import * as find from '../phone/find';
import type { Phone } from '../phone/Phone';
import { isWithin, type View } from '../phone/View';

/** Longer than the app waits before it tries something again. */
const CALM_MS = 10_000;
const PATIENCE_MS = 90_000;

const textOf = (view: View) => find.nameOf(view).replace(/\s+/g, ' ').trim();

const findAlerts = ({ windows }: Phone) =>
  [find.byRole('alert'), find.byRole('alertdialog')].flatMap((look) => look(windows));

/** What a screen says by itself and leaves there, such as what is wrong with a field. */
const findRemarks = (phone: Phone) => {
  const alerts = findAlerts(phone);
  return find.byLiveRegion(phone.windows).filter((view) => !alerts.some((alert) => isWithin(view, alert)));
};

/** Lets the app end what the press has begun, and brings what the member is told by then. */
export const listen = async (phone: Phone, press: () => Promise<void>, isAway = () => false): Promise<string[]> => {
  const known = new Set([...findAlerts(phone).map(({ tag }) => tag), ...findRemarks(phone).map(textOf)]);
  const alerts = new Map<number, string>();
  const hear = () => {
    for (const view of findAlerts(phone)) if (!known.has(view.tag)) alerts.set(view.tag, textOf(view));
    return undefined;
  };
  await press();
  const end = phone.clock.now + PATIENCE_MS;
  for (let before = ''; phone.clock.now < end; ) {
    await phone.until(hear, CALM_MS);
    const now = `${phone.surface.revision} ${phone.network.sent.length}`;
    if (now === before && !phone.network.underWay.size && !isAway()) break;
    before = now;
  }
  const remarks = findRemarks(phone).map(textOf);
  return [...alerts.values(), ...remarks.filter((text) => text && !known.has(text))];
};
