import { readFileSync } from 'node:fs';
import type { AxeResults } from 'axe-core';
import type { Page, Request } from 'playwright-core';
import type { BrowserVisit } from './journey';

declare global {
  interface Window {
    axe: { run(context: object, options: object): Promise<AxeResults> };
  }
}

const AXE = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');
/** These take long, and what they find is never grave. */
const SLOW = ['aria-allowed-role', 'focus-order-semantics', 'hidden-content', 'region'];
/** Browsers let the keyboard into a scrolling region by themselves. */
const UNNEEDED = ['scrollable-region-focusable', ...SLOW];
/** Covered screens have been looked at when they were on top. */
const AXE_CONTEXT = { exclude: [['[inert]']] };
const AXE_OPTIONS = {
  resultTypes: ['violations'],
  selectors: false,
  preload: false,
  rules: Object.fromEntries(UNNEEDED.map((rule) => [rule, { enabled: false }])),
};
/** Looks are counted, not time: on a busy machine all of them come later. */
const CALM = { looks: 4, pause: 70, patience: 300 };

export const isForBackEnd = (url: URL) => /^\/sandbox\/(?!pictures\/|api\/svg-to-png)(?!.*\.png$)/.test(url.pathname);

export const nameOf = (request: Request): string => {
  const last = new URL(request.url()).pathname.split('/').at(-1) ?? '';
  return last === 'graphql' ? request.postDataJSON().operationName : last;
};

/** As on a phone, which has the app itself also without a network. */
const keepApp = (page: Page) =>
  page.route(
    ({ pathname }) => !pathname.startsWith('/sandbox/'),
    async (route) => route.fulfill({ response: await route.fetch() }),
  );

/** In the page: empty once it has stayed the same for a while and nothing moves that ever arrives, else what stirred last. */
const watch = async ({ looks, pause, patience }: typeof CALM) => {
  let calmLooks = 0;
  let lastStirred: Node | null | undefined;
  const observer = new MutationObserver((changes) => {
    calmLooks = 0;
    lastStirred = changes.at(-1)?.target;
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
  for (let look = 0; calmLooks < looks && look < patience; look += 1) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    // Lists learn their sizes with a frame, which a busy machine draws later.
    await new Promise(requestAnimationFrame);
    const motion = document
      .getAnimations()
      .find(({ playState, effect }) => playState === 'running' && effect?.getComputedTiming().endTime !== Infinity);
    calmLooks = motion ? 0 : calmLooks + 1;
    if (motion?.effect instanceof KeyframeEffect) lastStirred = motion.effect.target;
  }
  observer.disconnect();
  const element = lastStirred instanceof Element ? lastStirred : lastStirred?.parentElement;
  return calmLooks >= looks ? '' : `${element?.outerHTML.slice(0, 500)}`;
};

/** Waits until the page neither asks for anything nor changes, or says what doesn't rest. */
const createWaitForRest = (page: Page) => {
  const underWay = new Set<Request>();
  let events = 0;
  page.on('request', (request) => {
    if (request.isNavigationRequest() && !request.frame().parentFrame()) underWay.clear();
    underWay.add(request);
    events += 1;
  });
  const end = (request: Request) => {
    underWay.delete(request);
    events += 1;
  };
  page.on('requestfinished', end);
  page.on('requestfailed', end);

  return async () => {
    let seen = -1;
    for (let rounds = CALM.patience; underWay.size > 0 || events !== seen; rounds -= 1) {
      seen = events;
      const unrest = rounds > 0 ? await page.evaluate(watch, CALM) : `requests: ${[...underWay].map(nameOf)}`;
      if (unrest) return unrest;
    }
    return '';
  };
};

export const visitInBrowser = (page: Page, allow: BrowserVisit['allow']): BrowserVisit => ({
  page,
  allow,

  async send(event, value) {
    await page.evaluate(([name, sent]) => window.shell?.send(name as 'DEEP_LINK_FIRED', sent as { uri: string }), [
      event,
      value,
    ] as const);
  },

  async setOffline(isOffline) {
    await keepApp(page);
    await page.context().setOffline(isOffline);
  },

  /** Hits this journey alone: the others share the back end. The browser does it by itself: a busy Node would be late. */
  async fail(name) {
    const browser = await page.context().newCDPSession(page);
    await browser.send('Network.enable');
    await browser.send('Network.setBlockedURLs', { urls: [`*/${name}`] });
    return async () => void (await browser.send('Network.setBlockedURLs', { urls: [] }));
  },

  untilStill: createWaitForRest(page),

  read: () => page.locator('body').innerText(),

  async findBarriers() {
    if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(AXE);
    const { violations } = await page.evaluate(([context, options]) => window.axe.run(context, options), [
      AXE_CONTEXT,
      AXE_OPTIONS,
    ] as const);
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`);
  },
});
