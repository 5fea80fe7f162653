import type { Member } from '../../sandbox/members/member';
import type { Phone } from '../phone/Phone';
import type { PhonePage } from '../phone/PhonePage';
import { press } from '../steps/basics';
import type { Case } from './cases';
import type { Change } from './change';
import { describeMember } from './describeMember';
import { listen } from './listen';
import { openApp, openScreen } from './openApp';
import { readScreen } from './readFigures';
import { subtract } from './subtract';

/** How a change ended. */
export interface Ending {
  /** What the member was told after each press. */
  told: string[][];
  /** What the server held before it, and holds after it. */
  heldBefore: string[];
  held: string[];
  /** What the phone shows. */
  shown: string[];
}

/** Sends the change once, and again if the member is told more than `expected`, which comes with a success. */
export const makeChange = async (
  phone: Phone,
  page: PhonePage,
  member: Member,
  { given, link, prepare, send }: Change,
  { strike, mayFail, leaves }: Case,
  expected: string[] = [],
): Promise<Ending> => {
  const { email } = member;
  given?.(member);
  await openApp(phone, page, member);
  await openScreen(phone, typeof link === 'string' ? link : link(member));
  await prepare?.(page, member);
  await phone.untilStill();
  const describeServer = () => describeMember(member).map((line) => line.replaceAll(email, 'their address'));
  const heldBefore = describeServer();
  strike(phone, member);

  const pressOnce = () => (typeof send === 'string' ? press(page, send) : send(page, member));
  const told = [subtract(await listen(phone, pressOnce), expected)];
  if (mayFail && !leaves && told[0].length > 0) {
    const again = await listen(phone, pressOnce).catch((error: Error) => [
      `${error.message}, so it can't be sent again`,
    ]);
    told.push(subtract(again, expected));
  }
  return {
    told,
    heldBefore,
    held: describeServer(),
    shown: readScreen(phone).map((text) => text.replaceAll(email, 'their address')),
  };
};
