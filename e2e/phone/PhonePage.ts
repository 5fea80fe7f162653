/*
 * Plays a member's hands and eyes on a phone behind the `Locator` and `Page` interfaces of a
 * journey. A locator holds no views, just a chain of search steps that runs anew over the phone's
 * windows at each question, so it outlives redraws. Clicking and filling go through `untilReady`,
 * which waits until a single enabled view is left that a finger can reach, and then on to a
 * `Finger` or the keyboard; reading and `press` ask merely that something is found. The page is a
 * locator without steps, plus what concerns the phone as a whole.
 */
import { answer } from '../../sandbox/server';
import type { Locator, Page } from '../journey';
import { Finger } from './Finger';
import * as find from './find';
import type { Phone } from './Phone';
import type { Point } from './Places';
import { isField, type View } from './View';

/** Between two touches of a member who reads. */
const THOUGHT_MS = 400;
/** Then a member looks behind the keyboard. */
const SEARCH_MS = 3000;

/** Finds and touches what a played phone shows. */
class PhoneLocator implements Locator {
  constructor(
    protected readonly phone: Phone,
    private readonly steps: find.Step[] = [],
    private readonly words = '',
  ) {}

  /**
   * Leaves this locator as it is, so one can be kept and refined in several ways. The words serve
   * messages alone: role `button` with the name `Save`, then `first()`, reads "button Save number
   * 0".
   */
  private with(step: find.Step, ...words: unknown[]): PhoneLocator {
    return new PhoneLocator(this.phone, [...this.steps, step], `${this.words} ${words.join(' ')}`.trim());
  }

  getByRole: Locator['getByRole'] = (role, options) => this.with(find.byRole(role, options), role, options?.name ?? '');
  getByText: Locator['getByText'] = (text, options) => this.with(find.byText(text, options?.exact), 'text', text);
  getByLabel: Locator['getByLabel'] = (text, options) => this.with(find.byLabel(text, options?.exact), 'label', text);
  getByPlaceholder: Locator['getByPlaceholder'] = (text) => this.with(find.byPlaceholder(text), 'placeholder', text);
  getByTestId: Locator['getByTestId'] = (id) => this.with(find.byTestId(id), id);
  filter: Locator['filter'] = ({ hasText }) =>
    hasText === undefined ? this : this.with(find.withText(hasText), hasText);
  first = () => this.nth(0);
  last = () => this.nth(-1);
  nth = (index: number) => this.with(find.at(index), `number ${index}`);

  find(): View[] {
    return this.steps.reduce((views, step) => step(views), this.phone.windows);
  }

  /** The one that is meant, when a finger can reach it. */
  private async untilReady(position?: Point): Promise<View> {
    const finger = new Finger(this.phone);
    // Compared by identity further down: `Surface` keeps one view per tag, so a mere redraw
    // doesn't make this one new.
    let [known] = this.find();
    await this.phone.pass(THOUGHT_MS);
    for (const barrier of finger.findBarriers()) this.phone.complain(barrier);
    const [found] = this.find();
    if (found) await finger.scrollTo(found);
    let problem: string | undefined;
    // Leaves the latest reason in `problem` for the messages below. Several matches are a problem
    // of their own, not settled by taking the first: three of them give "is there 3 times".
    const look = () => {
      const [view, ...others] = this.find();
      problem = view ? undefined : 'is not there';
      if (others.length) problem = `is there ${others.length + 1} times`;
      else if (view && find.isDisabled(view)) problem = 'is disabled';
      if (problem) return undefined;
      // Must come before the question for obstacles, which depends on where the view lies by then.
      finger.bringIntoView(view);
      problem = finger.obstacleOf(view, position);
      return problem ? undefined : view;
    };
    const untilSeen = async (patience?: number): Promise<View | undefined> => {
      const seen = await this.phone.until(look, patience);
      if (!seen || seen === known) return seen;
      // It has come just now, and nobody is that quick.
      known = seen;
      await this.phone.pass(THOUGHT_MS);
      // During the pause the view may have gone or been covered, so all is checked again. This
      // ends when the same view is seen twice running, or none in time.
      return untilSeen(patience);
    };
    const seen = await untilSeen(SEARCH_MS);
    if (!seen) {
      // A screen may take its buttons away until the keyboard is closed, but not leave them out of reach.
      const isCovered = this.phone.keyboard.isUp && problem?.startsWith('lies under');
      if (isCovered) this.phone.complain(`While the keyboard is up, ${this.words} ${problem}`);
      // Comes after the complaint, because the second search overwrites `problem` and runs without
      // the keyboard's focus.
      this.phone.keyboard.focus(undefined);
    }
    const ready = seen ?? (await untilSeen());
    if (!ready) throw new Error(`${this.words} ${problem}`);
    return ready;
  }

  /**
   * The same position goes into the check and the press, so what was found free is also the spot
   * that is touched.
   */
  click: Locator['click'] = async ({ position } = {}) => {
    const view = await this.untilReady(position);
    await new Finger(this.phone).press(view, position);
  };

  /**
   * Readiness is checked once; the second tap goes to the same view, whatever the first has set
   * off, and without a pause for thought.
   */
  dblclick: Locator['dblclick'] = async () => {
    const finger = new Finger(this.phone);
    const view = await this.untilReady();
    await finger.tap(view);
    await this.phone.pass(0);
    await finger.tap(view);
  };

  fill: Locator['fill'] = async (text) => {
    this.phone.keyboard.type(await this.untilReady(), text);
  };

  /**
   * Needs no reachable, enabled or single view: the first match is taken. Outside a field the key
   * itself plays no part, and any key becomes a click.
   */
  press: Locator['press'] = async (key) => {
    await this.waitFor();
    const [view] = this.find();
    if (isField(view)) this.phone.keyboard.press(view, key);
    // As a screen reader does, which also finds what no finger reaches.
    else this.phone.surface.tell(view, 'topClick');
  };

  /**
   * Visible means found by the steps, even if scrolled away or covered. When waiting for the
   * opposite, no views give `false === false`, which ends the wait; a mismatch becomes undefined,
   * "not yet".
   */
  waitFor: Locator['waitFor'] = async ({ state = 'visible' } = {}) => {
    const isWanted = state === 'visible';
    const found = await this.phone.until(() => this.find().length > 0 === isWanted || undefined);
    if (!found) throw new Error(`${this.words} ${isWanted ? 'never comes' : 'never goes'}`);
  };

  /**
   * Gives the name, so an accessibility label wins over the text that is shown.
   */
  innerText = async () => {
    await this.waitFor();
    return find.nameOf(this.find()[0]);
  };
  allInnerTexts = async () => this.find().map(find.nameOf);
  count = async () => this.find().length;
  isVisible = async () => this.find().length > 0;
}

export class PhonePage extends PhoneLocator implements Page {
  readonly system;

  constructor(phone: Phone) {
    super(phone);
    this.system = phone.system;
  }

  goto = async (address: string) => {
    // The base just lets addresses without a host be parsed; of the address nothing but `link`
    // counts. `/?link=a%20b` gives `a b`.
    const link = new URL(address, 'http://localhost').searchParams.get('link');
    await this.phone.launch();
    if (!link) return;
    await this.phone.pass(THOUGHT_MS);
    this.phone.send('DEEP_LINK_FIRED', { uri: link });
  };

  /** As after a night: a message wakes the app on an iPhone that nobody has unlocked yet. */
  reload = () => this.phone.launch({ isLocked: !this.phone.isAndroid });

  goBack = async () => {
    await this.phone.pass(THOUGHT_MS);
    if (this.phone.isAndroid) this.phone.send('hardwareBackPress');
    else await new Finger(this.phone).swipeFromEdge();
  };

  waitForTimeout = (milliseconds: number) => this.phone.pass(milliseconds);

  /** As a web page inside the app does. */
  openInWebView = async (address: string) => {
    const webView = await this.phone.until(() => find.webPages(this.phone.windows).at(-1));
    if (!webView) throw new Error('No web page is open');
    this.phone.surface.tell(webView, 'topShouldStartLoadWithRequest', { url: address, lockIdentifier: 1 });
    await this.phone.pass(THOUGHT_MS);
  };

  request: Page['request'] = {
    post: async (address, { headers, data }) => {
      // Asks the sandbox directly, not over the phone's network, so troubles on the `Road` don't
      // touch it. A bare string as reply becomes status 0 and so is not ok.
      const reply = await answer({ method: 'POST', url: address, headers, body: JSON.stringify(data) });
      const { status, text } = typeof reply === 'string' ? { status: 0, text: reply } : reply;
      return { ok: () => status === 200, text: async () => text };
    },
  };

  waitForResponse: Page['waitForResponse'] = async (address) => {
    const { sent } = this.phone.network;
    // Taken as soon as this is called, so call it before the touch that causes the request. With 5
    // already sent, the search begins at index 5 of the same growing array.
    const before = sent.length;
    const reply = await this.phone.until(() => sent.slice(before).find(({ url }) => address.test(url)));
    if (!reply) throw new Error(`Nothing is asked of ${address}`);
    return { ok: () => reply.wasOk };
  };
}
