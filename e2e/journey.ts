import type { Page } from 'playwright-core';

/** A failure of the back end, for this visit alone. Without a status the connection breaks. */
export interface Fault {
  /** The last part of a path, or the name of a GraphQL operation. */
  match: string;
  /** How many requests it hits; all when absent. */
  times?: number;
  status?: number;
  body?: object;
}

export interface Visit {
  /** `page.goto('/')` starts the app. `/?link=…` is a link from outside that does. */
  page: Page;
  /** Switches a failure on. The function that it gives ends it. */
  fail(fault: Fault): Promise<() => void>;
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

export const allJourneys = (): readonly Journey[] => journeys;
