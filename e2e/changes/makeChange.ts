import type { Case } from './cases';
import type { Change } from './change';
import { listen } from './listen';
import type { PhoneOwner } from './PhoneOwner';
import { readScreen } from './readFigures';
import { subtract } from './subtract';

/** Refused sooner after its renewal, the app takes a token's end for a fault of the service. */
const TOKEN_REST_MS = 60_000;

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
  owner: PhoneOwner,
  change: Change,
  { strike, mayFail, leaves, endsSession }: Case,
  expected: string[] = [],
): Promise<Ending> => {
  const { phone } = owner;
  await phone.pass(TOKEN_REST_MS);
  const errand = owner.begin(change);
  await owner.prepare(errand);
  const heldBefore = owner.describeServer();
  strike(owner);

  const press = async () => {
    // The app may notice the end of a session before all is pressed.
    await owner.press(errand).catch((error) => {
      if (!endsSession) throw error;
    });
  };
  const told = [subtract(await listen(phone, press), expected)];
  if (mayFail && !leaves && told[0].length > 0) {
    const again = await listen(phone, press).catch((error: Error) => [`${error.message}, so it can't be sent again`]);
    told.push(subtract(again, expected));
  }
  return {
    told,
    heldBefore,
    held: owner.describeServer(),
    shown: readScreen(phone),
  };
};
