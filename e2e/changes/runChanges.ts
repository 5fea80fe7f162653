import { clearFaults } from '../../sandbox/faults';
import { addMember, findMember, resetMembers } from '../../sandbox/members/directory';
import type { Member } from '../../sandbox/members/member';
import { readAll } from '../phone/find';
import type { Phone } from '../phone/Phone';
import type { Traits } from '../phone/Traits';
import { type Case, HEALTHY, TROUBLES } from './cases';
import { type Change, giveWhatIsNeeded } from './change';
import { compareEndings, compareFigures, isSame } from './compare';
import { describeMember } from './describeMember';
import { type Ending, makeChange } from './makeChange';
import { MORNING, PhoneOwner } from './PhoneOwner';

/** All that an app which starts anew finds. */
interface Situation extends Traits {
  member: Member;
}

/** How a change ends when all is well. */
interface Model extends Ending {
  change: Change;
  before: Situation;
  /** What the server holds when the member sets out to make it. */
  heldAtFirst: string[];
  /** The sums that the tabs of an app show which has started anew. */
  figures: string[];
}

const recall = ({ member, phone }: PhoneOwner): Situation =>
  structuredClone({ member, disk: phone.disk, now: phone.clock.now });

/**
 * Makes the changes one after the other, all of them in one way and then in the next. A phone serves until something is
 * wrong; then another one goes on as if nothing had been. Says of each change in each way whether it held.
 */
export const runChanges = async (
  changes: Change[],
  newPhone: (traits: Traits) => Phone,
  troubles = TROUBLES,
): Promise<boolean[]> => {
  const outcomes: boolean[] = [];
  const models: Model[] = [];
  let owner: PhoneOwner | undefined;

  const createOwner = () => {
    const [{ member: name = 'sam' }] = changes;
    const member = findMember(`${name}+changes@quillhaven.test`);
    if (!member) throw new Error(`There is no test account "${name}"`);
    giveWhatIsNeeded(member, changes);
    return member;
  };

  const openApp = async (situation?: Situation) => {
    const { member, ...traits }: Partial<Situation> = structuredClone(situation ?? { now: MORNING });
    const phone = newPhone(traits);
    resetMembers();
    if (member) addMember(member);
    owner = new PhoneOwner(phone, member ?? createOwner());
    await owner.openApp();
    return owner;
  };

  const judge = async ({ name }: Change, way: Case, findProblems: () => Promise<string[]>) => {
    const startedAt = performance.now();
    const problems = await findProblems().catch((error: Error) => [
      `${error.message}, but it shows: ${owner && readAll(owner.phone.windows)}`,
    ]);
    clearFaults();
    const complaints = owner?.phone.complaints.splice(0) ?? [];
    problems.push(...complaints.filter((text) => text.startsWith('Unhandled')));
    const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
    console.log(`  ${problems.length ? '✗' : '✓'} ${name}, ${way.name} (${seconds} s)`);
    for (const problem of problems) console.log(`      ${problem.replace(/\s+/g, ' ').slice(0, 300)}`);
    if (problems.length) owner = undefined;
    outcomes.push(!problems.length);
  };

  let before: Situation | undefined;
  for (const change of changes) {
    await judge(change, HEALTHY, async () => {
      owner ??= await openApp(before);
      before = recall(owner);
      const ending = await makeChange(owner, change, HEALTHY);
      if (isSame(ending.held, ending.heldBefore)) throw new Error('Nothing has been sent');
      const figures = await owner.readFigures();
      await owner.restart();
      const anew = await owner.readFigures();
      const heldAtFirst = describeMember(before.member);
      models.push({ ...ending, change, before, heldAtFirst, figures: anew });
      return compareFigures(figures, anew);
    });
  }

  for (const way of troubles) {
    owner = undefined;
    for (const model of models) {
      await judge(model.change, way, async () => {
        // After the end of a session, or of a change that was made in part, the account isn't as it should be.
        const canGoOn = owner && isSame(owner.describeServer(), model.heldAtFirst);
        if (!owner || !canGoOn) owner = await openApp(model.before);
        const ending = await makeChange(owner, model.change, way, model.told[0]);
        const problems = compareEndings(ending, model, way);
        if (problems.length || way.endsSession) return problems;
        const figures = await owner.readFigures();
        // The server holds the same, so the sums have to be the same, too.
        if (isSame(ending.held, model.held)) return compareFigures(figures, model.figures);
        await owner.restart();
        return compareFigures(figures, await owner.readFigures());
      });
    }
  }

  return outcomes;
};
