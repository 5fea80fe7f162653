import { readdirSync } from 'node:fs';
import { join, parse } from 'node:path';
import type { Page } from 'playwright-core';

interface Visit {
  /** `page.goto('/')` starts the app. `/?link=…` is a link from outside that does. */
  page: Page;
  /**
   * Breaks the connection for requests of this name, which is the end of their path or a GraphQL operation. The function
   * that it gives mends it.
   */
  fail(name: string): Promise<() => Promise<void>>;
  /** Messages of the console that this journey expects, such as the browser's own about a refused request. */
  allow(...messages: RegExp[]): void;
}

export interface Journey {
  name: string;
  run(visit: Visit): Promise<void>;
}

const journeys: Journey[] = [];

/** One road of a member through the whole app, in a browser of its own. */
export const journey = (name: string, run: Journey['run']) => {
  journeys.push({ name, run });
};

/** Every file of the folder `journeys` brings its own. */
export const findJourneys = () => {
  const folder = join(__dirname, 'journeys');
  return readdirSync(folder).flatMap((name) => {
    require(join(folder, name));
    return journeys.splice(0).map((found) => ({ ...found, file: parse(name).name }));
  });
};
