/*
 * Runs a walk, adds what went wrong to the caller's problems, prints the outcome, and returns true
 * only when there are none.
 */
import { readAll } from '../phone/find';
import type { Phone } from '../phone/Phone';

interface Course {
  phone: Phone;
  startedAt: number;
  steps: string[];
  problems: string[];
  /** Brings the steps of a good walk, too. */
  isLoud: boolean;
}

/** Says how a walk goes, and whether it ends well. */
export const report = async (
  name: string,
  walk: () => Promise<void>,
  { phone, startedAt, steps, problems, isLoud }: Course,
) => {
  // A walk that throws becomes one more problem instead of rejecting, so the complaints are still
  // gathered and the lines still printed.
  await walk().catch((error: Error) => problems.push(`${error.message}, but it shows: ${readAll(phone.windows)}`));
  problems.push(...phone.complaints.filter((text) => text.startsWith('Unhandled')));
  const seconds = ((performance.now() - startedAt) / 1000).toFixed(1);
  const lines = [`${problems.length ? '✗' : '✓'} ${name} (${seconds} s)`];
  if (isLoud || problems.length)
    lines.push(...steps.map((step) => `    ${step}`), ...problems.map((text) => `  ! ${text}`));
  console.log(lines.map((line) => `  ${line.replace(/\s+/g, ' ').slice(0, 300)}`).join('\n'));
  return !problems.length;
};
