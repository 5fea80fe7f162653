/*
 * Brings a visitor into the app, lets one or two random events befall them, and checks that they
 * are in the tabs at the end. After each event the visitor dawdles and visits the tabs. The
 * visitor, the events and this walk write to the same list of problems, from which report makes
 * the result.
 */
import { resetMembers } from '../../sandbox/members/directory';
import { MORNING } from '../changes/PhoneOwner';
import type { Traits } from '../phone/Traits';
import type { NewPhone } from '../phone/tasks';
import { drawLine, SLOW_LINE } from './drawLine';
import { report } from './report';
import { DAY_MS, LONGEST_ANSWER_MS, MINUTE_MS, Visitor } from './Visitor';

/** In half an hour without any service. */
const MAX_REQUESTS = 110;

interface Event {
  name: string;
  happen(visitor: Visitor): unknown;
}

/** What befalls a member who is in. */
const EVENTS: [Event, ...Event[]] = [
  { name: 'the token runs out', happen: (visitor) => visitor.loseToken() },
  { name: 'the member stays away', happen: (visitor) => visitor.stayAway(visitor.random.between(1, 9)) },
  { name: 'the app is closed', happen: (visitor) => visitor.start() },
  {
    name: 'the clock is set back, and the token runs out',
    // The lag isn't taken back afterwards, so drawing this event twice sets the clock back by two
    // to six days in all.
    happen: (visitor) => {
      visitor.phone.lag += visitor.random.between(1, 3) * DAY_MS;
      visitor.loseToken();
    },
  },
  {
    name: 'the token runs out while the identity service is down',
    happen: (visitor) => {
      visitor.loseToken();
      // Returned so that the walk waits for the end of the outage before the member goes on.
      return visitor.whileDown('/identity/', () => visitor.visitTabs());
    },
  },
  {
    name: 'the member comes back while all services are down',
    happen: (visitor) =>
      visitor.whileDown('', async () => {
        const { sent } = visitor.phone.network;
        // Kept as a number, because `sent` goes on growing. It is taken before the member stays
        // away, so requests sent on coming back count, too: 40 before and 160 after make 120,
        // which is more than MAX_REQUESTS.
        const { length } = sent;
        await visitor.stayAway(9);
        await visitor.phone.pass(30 * MINUTE_MS);
        const count = sent.length - length;
        if (count > MAX_REQUESTS) visitor.problems.push(`the app sends ${count} requests in half an hour`);
      }),
  },
];

/** Comes into the app and stays there. Says whether the member was told nothing false, and is in at the end. */
export const walkIn = async (seed: number, newPhone: NewPhone, isLoud = false): Promise<boolean> => {
  const startedAt = performance.now();
  resetMembers();
  const steps: string[] = [];
  // The visitor learns of a slow line by a comparison of identity below, so drawLine has to hand
  // out SLOW_LINE itself and not a copy.
  const line = drawLine(seed, [0, LONGEST_ANSWER_MS]);
  const traits: Traits = { now: MORNING, answersTake: line, seed: `answers ${seed}` };
  const visitor = new Visitor(
    seed,
    (system) => newPhone(system, traits),
    (text) => steps.push(text),
    line === SLOW_LINE,
  );
  const { phone, problems, random } = visitor;
  const walk = async () => {
    await visitor.start();
    await visitor.comeIn();
    if (random.pick([true, false])) await visitor.setPin();
    for (let count = random.between(1, 2); count > 0; count -= 1) {
      const { name, happen } = random.pick(EVENTS);
      steps.push(name);
      // Refused sooner after a renewal, the app takes it for a fault of the service.
      await phone.pass(random.between(MINUTE_MS, 5 * MINUTE_MS));
      // Some events return a promise and others nothing; await takes both.
      await happen(visitor);
      await visitor.dawdle();
      await visitor.visitTabs();
    }
    await phone.pass(MINUTE_MS);
    await visitor.untilInTabs();
  };
  return report(`walkIn seed=${seed}`, walk, { phone, startedAt, steps, problems, isLoud });
};
