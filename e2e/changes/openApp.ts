/*
 * Starts the app with a session already in its cookies, so that nobody has to fill in a sign-in
 * form, and moves it to a screen by a deep link. Both ways wait until the app has settled before
 * the caller goes on.
 */
import type { Member } from '../../sandbox/members/member';
import { startSession } from '../../sandbox/members/sessions';
import type { Phone } from '../phone/Phone';
import type { PhonePage } from '../phone/PhonePage';
import { declineOffer, untilInTabs } from '../steps/basics';

/** Signed in, as for a member who comes back. */
export const openApp = async (phone: Phone, page: PhonePage, member: Member) => {
  for (const [name, value] of Object.entries(startSession(member))) phone.network.cookies.set(name, { name, value });
  // Has to be read before the start, during which the app may write to its disk. Only an empty
  // disk brings the two offers.
  const isFirst = !phone.disk.texts.size;
  await page.goto('/');
  if (isFirst) {
    await declineOffer(page, 'Turn on Touch ID');
    await declineOffer(page, 'Never miss an update');
  }
  await untilInTabs(page);
};

/** By a link from outside. */
export const openScreen = async (phone: Phone, path: string) => {
  phone.send('DEEP_LINK_FIRED', { uri: `quillhaven-app://open/${path}` });
  await phone.untilStill();
};
