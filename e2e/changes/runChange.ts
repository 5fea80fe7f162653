import { clearFaults } from '../../sandbox/faults';
import { findMember } from '../../sandbox/members/directory';
import { readAll } from '../phone/find';
import type { Phone } from '../phone/Phone';
import { PhonePage } from '../phone/PhonePage';
import { untilInTabs } from '../steps/basics';
import { type Case, HEALTHY, TROUBLES } from './cases';
import type { Change } from './change';
import { compareEndings, compareFigures, isSame } from './compare';
import { type Ending, makeChange } from './makeChange';
import { readFigures } from './readFigures';

/** How the change ends when all is well, and the sums that an app shows which has started anew. */
type Model = Ending & { figures: string[] };

let copies = 0;

/** Makes a change in every way, on a phone and with an account of its own each time. Says which ways held. */
export const runChange = async (change: Change, newPhone: () => Phone, address: string): Promise<boolean[]> => {
  let model: Model | undefined;

  const findProblems = async (way: Case, phone: Phone) => {
    copies += 1;
    const member = findMember(`${change.member ?? 'sam'}+change${copies}@quillhaven.test`);
    if (!member) throw new Error(`There is no test account "${change.member}"`);
    const page = new PhonePage(phone, address);
    const ending = await makeChange(phone, page, member, change, way, model?.told[0]);
    if (model) {
      const problems = compareEndings(ending, model, way);
      if (problems.length || way.endsSession) return problems;
    } else if (isSame(ending.held, ending.heldBefore)) throw new Error('Nothing has been sent');

    const figures = await readFigures(phone, page);
    // The server holds the same, so the sums have to be the same, too.
    if (model && !way.leaves) return compareFigures(figures, model.figures);
    await page.reload();
    await untilInTabs(page);
    await phone.untilStill();
    const anew = await readFigures(phone, page);
    model ??= { ...ending, figures: anew };
    return compareFigures(figures, anew);
  };

  const holds = async (way: Case) => {
    const startedAt = performance.now();
    const phone = newPhone();
    const problems = await findProblems(way, phone).catch((error: Error) => [
      `${error.message}, but it shows: ${readAll(phone.windows)}`,
    ]);
    clearFaults();
    problems.push(...phone.complaints.filter((text) => text.startsWith('Unhandled')));
    const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
    console.log(`  ${problems.length ? '✗' : '✓'} ${change.name}, ${way.name} (${seconds} s)`);
    for (const problem of problems) console.log(`      ${problem.replace(/\s+/g, ' ').slice(0, 300)}`);
    return !problems.length;
  };

  const outcomes = [await holds(HEALTHY)];
  // Without a model there is nothing to compare the others with.
  if (model) for (const way of TROUBLES) outcomes.push(await holds(way));
  return outcomes;
};
