/*
 * Runs one journey on a phone, prints its result and answers whether it passed. Problems come from
 * an error in the journey, from barriers found at its end, and from the phone's complaints that
 * weren't allowed. An error in the journey is caught and counted, so it doesn't reject.
 */
import { resetMembers } from '../../sandbox/members/directory';
import type { findJourneys } from '../journey';
import { readAll } from './find';
import type { Phone } from './Phone';
import { visitOnPhone } from './visitOnPhone';

type PhoneJourney = Extract<ReturnType<typeof findJourneys>[number], { needsBrowser: false }>;

/** Makes a journey on a new phone, and says whether all went well. */
export const travel = async ({ name, run }: PhoneJourney, phone: Phone): Promise<boolean> => {
  const allowed: RegExp[] = [];
  const problems: string[] = [];
  // Not Date, which the worker in run.ts replaces with the phone's own.
  const startedAt = performance.now();
  // The journey may have been here on another phone.
  resetMembers();
  try {
    const visit = visitOnPhone(phone, (...messages) => void allowed.push(...messages));
    await run(visit);
    // Sought only where the journey ended without an error.
    problems.push(...(await visit.findBarriers()));
  } catch (error) {
    problems.push(error instanceof Error ? error.message : String(error));
  }
  // Sorted out at the end, so a journey may allow a message after it has appeared.
  problems.push(...phone.complaints.filter((text) => !allowed.some((message) => message.test(text))));
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  console.log(`  ${problems.length ? '✗' : '✓'} ${phone.system}: ${name} (${seconds} s)`);
  if (problems.length) console.log(`${problems.join('\n')}\n    It shows: ${readAll(phone.windows).slice(0, 300)}`);
  return problems.length === 0;
};
