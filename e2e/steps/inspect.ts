import type { Visit } from '../journey';

/** What no member should read: values that are none, and the keys of texts. */
const GIBBERISH = /.{0,30}\b(?:NaN|undefined|null|Invalid Date|Infinity|[a-z]+(?:[A-Z][a-z]+){3,})\b.{0,30}/g;

/** Members who read the same see the same screen. Looking for barriers once is enough, and takes long. */
const inspected = new Set<string>();

/** Everything that is wrong with a screen that is still. */
export const findFlaws = async ({ page, read, findBarriers }: Visit): Promise<string[]> => {
  const text = await read();
  const gibberish = (text.match(GIBBERISH) ?? []).map((found) => `reads "${found.trim()}"`);
  const waysOut = [
    page.getByRole('button', { name: /^(Back|Close|Cancel|Menu)$/ }),
    page.getByRole('tab', { name: 'Home' }),
  ].map((way) => way.filter({ visible: true }).count());
  const canLeave = (await Promise.all(waysOut)).some((count) => count > 0);
  const screen = `${page.system} ${text}`;
  const isNew = !inspected.has(screen);
  // At once: another journey may come to the same screen meanwhile.
  inspected.add(screen);
  const barriers = isNew ? await findBarriers() : [];
  return [...gibberish, ...barriers, ...(canLeave ? [] : ['has no way out'])];
};
