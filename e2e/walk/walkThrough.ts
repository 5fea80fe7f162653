/*
 * Takes an applicant through one randomly drawn flow while up to six events, such as a restart or
 * a lost answer, come between the steps. Each turn may begin with an event, then waits until the
 * phone is still and reads the screen. At the tabs it checks the result or begins the flow again;
 * elsewhere it takes a step, or leaves if there is none. Events act on the applicant's flags, the
 * phone or the sandbox's faults. The walk ends with success, with the first problem, or with an
 * error after MAX_STEPS turns.
 */
import { addFault, clearFaults } from '../../sandbox/faults';
import { resetMembers } from '../../sandbox/members/directory';
import { createRandom } from '../../sandbox/random';
import { openScreen } from '../changes/openApp';
import { MORNING } from '../changes/PhoneOwner';
import { subtract } from '../changes/subtract';
import { byRole, nameOf } from '../phone/find';
import type { NewPhone } from '../phone/tasks';
import { Applicant } from './Applicant';
import { drawLine } from './drawLine';
import { FLOWS } from './flows';
import { report } from './report';
import { DAY_MS } from './Visitor';

/** Without any trouble the longest flow takes 30. */
const MAX_STEPS = 100;

const LONGEST_ANSWER_MS = 2000;

interface Event {
  name: string;
  happen(applicant: Applicant): unknown;
}

/** By which a member knows a screen. */
const readTitles = ({ phone }: Applicant) =>
  ['heading', 'textbox'].flatMap((role) => byRole(role)([phone.frontWindow]).map(nameOf));

const putAway = async ({ phone }: Applicant) => {
  phone.setActive(false);
  await phone.pass(1000);
  phone.setActive(true);
};

/** The phone sleeps meanwhile, and an answer that was on its way is lost. */
const stayAway = (applicant: Applicant) => {
  const { phone } = applicant;
  applicant.mayFail = true;
  phone.setActive(false);
  phone.clock.passTo(phone.clock.now + 7 * DAY_MS);
  phone.setActive(true);
};

const startOffline = async (applicant: Applicant) => {
  const { phone } = applicant;
  applicant.mayFail = true;
  // Offline before the restart and for 20 seconds after it, so that the app has to start without a
  // network.
  phone.setOffline(true);
  await applicant.restart();
  await phone.pass(20_000);
  phone.setOffline(false);
};

const follow = (path: string): Event => ({
  name: `follows a link to ${path}, and returns`,
  happen: async (applicant) => {
    const { phone, page, problems } = applicant;
    await phone.untilStill();
    const titles = readTitles(applicant);
    // Compares anew at each call, since the screen changes in between. Without titles at the start
    // it finds nothing, so isAway then asks whether a title has come.
    const findMissing = () => subtract(titles, readTitles(applicant));
    // The page of a bank has no titles.
    const isAway = () => (titles.length ? findMissing() : readTitles(applicant)).length > 0;
    // Has to be read before the link is opened, which may itself lead to a tab.
    const isAtATab = applicant.isInTabs;
    await openScreen(phone, path);
    // From one tab to another there is no way back.
    if (isAtATab || applicant.isInTabs) return;
    // The page may have something to offer first.
    for (let steps = 0; steps < 2 && isAway(); steps += 1) {
      await page.goBack();
      await phone.untilStill();
    }
    if (findMissing().length) problems.push(`comes back, and misses "${findMissing().join('" and "')}"`);
  },
});

const EVENTS: [Event, ...Event[]] = [
  // At a tab there is nothing to leave.
  { name: 'goes back', happen: ({ page, isInTabs }) => isInTabs || page.goBack() },
  { name: 'leaves', happen: (applicant) => applicant.isInTabs || applicant.leave() },
  {
    name: 'will press twice',
    happen: (applicant) => {
      applicant.pressesTwice = true;
    },
  },
  { name: 'puts the app away for a second', happen: putAway },
  { name: 'puts the app away for a week', happen: stayAway },
  { name: 'starts the app anew', happen: (applicant) => applicant.restart() },
  { name: 'starts the app anew without a network', happen: startOffline },
  follow('net-worth'),
  follow('credit'),
  follow('settings'),
  follow('manage-accounts'),
  {
    name: 'follows the link to the flow',
    // Does nothing when the flow has no link or its result is already there, so a finished flow
    // isn't begun a second time.
    happen: ({ phone, flow: { link }, count }) => link && !count && openScreen(phone, link),
  },
  {
    name: 'will enter something else',
    happen: (applicant) => {
      // When something may already fail, this also takes back an earlier plan to err.
      applicant.errs = !applicant.mayFail;
    },
  },
  {
    name: 'an answer is lost',
    happen: (applicant) => {
      applicant.mayFail = true;
      // Whoever registers has no member yet to whose changes the fault could be tied, so it is
      // tied to the request instead.
      if (applicant.member) addFault({ changeOf: applicant.member.email, disconnect: true });
      else addFault({ match: '/register', afterwards: true, disconnect: true });
    },
  },
];

/** Goes through a flow in spite of all that comes between. Says whether the member has what they wanted, once, and is through. */
export const walkThrough = async (seed: number, newPhone: NewPhone, isLoud = false): Promise<boolean> => {
  const startedAt = performance.now();
  resetMembers();
  // One generator decides on the flow, the system, the events and what the applicant picks. One
  // more draw anywhere changes all that follows for the same seed.
  const { pick, between } = createRandom(`through ${seed}`);
  const flow = pick(FLOWS);
  const phone = newPhone(pick(['ios', 'android']), {
    now: MORNING,
    answersTake: drawLine(seed, [100, LONGEST_ANSWER_MS]),
    seed: `through ${seed}`,
  });
  const steps: string[] = [`${flow.name} on ${phone.system}`];
  const applicant = new Applicant(phone, flow, pick, (text) => steps.push(text));
  const { problems } = applicant;
  let eventsLeft = between(1, 6);

  const walk = async () => {
    await applicant.start();
    await applicant.begin();
    for (let count = MAX_STEPS; count > 0 && !problems.length; count -= 1) {
      // Comes about once in five turns until the one to six events are used up, so a short walk
      // may end with some left.
      if (eventsLeft && pick([true, false, false, false, false])) {
        eventsLeft -= 1;
        // An answer may still be on its way.
        const gap = between(0, LONGEST_ANSWER_MS);
        const { name, happen } = pick(EVENTS);
        steps.push(`- ${name}, after ${gap} ms`);
        await phone.pass(gap);
        await happen(applicant);
      }
      await phone.untilStill();
      applicant.readScreen();
      if (applicant.isInTabs) {
        // If the server has the result but the applicant doesn't see it yet, neither branch acts,
        // and the next turn looks again.
        if (await applicant.sees()) return;
        if (!applicant.count) await applicant.begin();
      } else if (!(await applicant.takeStep())) await applicant.leave();
    }
    // The loop also ends when a problem is found, which is already noted; only a walk that has
    // used up its steps throws.
    if (!problems.length) throw new Error('It never ends');
  };
  // Faults are cleared even when the walk throws, or one that hasn't struck yet could hit the next
  // walk.
  return report(`walkThrough seed=${seed}`, () => walk().finally(clearFaults), {
    phone,
    startedAt,
    steps,
    problems,
    isLoud,
  });
};
