import { readdirSync } from 'node:fs';
import { join, parse } from 'node:path';
import type { Page as BrowserPage } from 'playwright-core';

type RoleOptions = Pick<
  NonNullable<Parameters<BrowserPage['getByRole']>[1]>,
  'name' | 'exact' | 'selected' | 'checked' | 'disabled'
>;

/** What a member can look for, in the words of Playwright. */
interface Finder {
  getByRole(role: Parameters<BrowserPage['getByRole']>[0], options?: RoleOptions): Locator;
  getByText(text: string | RegExp, options?: { exact?: boolean }): Locator;
  getByLabel(text: string | RegExp, options?: { exact?: boolean }): Locator;
  getByPlaceholder(text: string): Locator;
  getByTestId(id: string): Locator;
}

export interface Locator extends Finder {
  first(): Locator;
  last(): Locator;
  nth(index: number): Locator;
  filter(options: { hasText?: string | RegExp; visible?: boolean }): Locator;
  click(options?: { position?: { x: number; y: number } }): Promise<void>;
  dblclick(): Promise<void>;
  fill(text: string): Promise<void>;
  press(key: string): Promise<void>;
  waitFor(options?: { state?: 'visible' | 'hidden' | 'detached' }): Promise<void>;
  innerText(): Promise<string>;
  allInnerTexts(): Promise<string[]>;
  count(): Promise<number>;
  isVisible(): Promise<boolean>;
}

interface Reply {
  ok(): boolean;
  text(): Promise<string>;
}

/** The app in a browser or on a played phone. */
export interface Page extends Finder {
  /** Of the phone; a browser plays an iPhone. */
  system?: 'ios' | 'android';
  /** "/" starts the app. "/?link=…" is a link from outside that does. */
  goto(address: string): Promise<unknown>;
  reload(): Promise<unknown>;
  /** With what the phone has for it: an iPhone's swipe from the left edge, Android's key, a browser's button. */
  goBack(): Promise<unknown>;
  waitForTimeout(milliseconds: number): Promise<void>;
  waitForResponse(address: RegExp): Promise<{ ok(): boolean }>;
  /** Asks the back end, past the app. */
  request: { post(address: string, request: { headers: Record<string, string>; data: object }): Promise<Reply> };
}

export interface Visit<AnyPage = Page> {
  page: AnyPage;
  /** Tells the app what happens to the phone. */
  send(event: string, value?: object): Promise<void>;
  setOffline(isOffline: boolean): Promise<void>;
  /** Messages of the console that this journey expects, such as the browser's own about a refused request. */
  allow(...messages: RegExp[]): void;
  /** Waits until nothing changes any more. What it gives is empty, or tells what never rests. */
  untilStill(): Promise<string>;
  /** All texts that are shown. */
  read(): Promise<string>;
  /** What keeps somebody from using what is shown. */
  findBarriers(): Promise<string[]>;
}

export interface BrowserVisit extends Visit<BrowserPage> {
  /** Breaks the connection for requests whose path ends with this name. The function that it gives mends it. */
  fail(name: string): Promise<() => Promise<void>>;
}

interface AnywhereJourney {
  name: string;
  needsBrowser: false;
  run(visit: Visit): Promise<void>;
}

interface BrowserJourney {
  name: string;
  needsBrowser: true;
  run(visit: BrowserVisit): Promise<void>;
}

export type Journey = (AnywhereJourney | BrowserJourney) & { file: string };

const journeys: (AnywhereJourney | BrowserJourney)[] = [];

/** One road of a member through the whole app, on a phone or in a browser of its own. */
export const journey = (name: string, run: AnywhereJourney['run']) => {
  journeys.push({ name, run, needsBrowser: false });
};

/** One that looks into the page: its frames, its scripts, its clock. */
export const browserJourney = (name: string, run: BrowserJourney['run']) => {
  journeys.push({ name, run, needsBrowser: true });
};

/** The longest. Begun last, everybody would wait for them. */
const FIRST = ['transactions', 'everyScreen'];

/** Every file of the folder `journeys` brings its own. `only` is a file or a part of a journey's name. */
export const findJourneys = (only = ''): Journey[] => {
  const folder = join(__dirname, 'journeys');
  return readdirSync(folder)
    .flatMap((name) => {
      require(join(folder, name));
      return journeys.splice(0).map((found) => ({ ...found, file: parse(name).name }));
    })
    .filter(({ name, file }) => file === only || name.includes(only))
    .sort((a, b) => FIRST.indexOf(b.file) - FIRST.indexOf(a.file));
};
