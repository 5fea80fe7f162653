import type { Page } from 'playwright-core';

export interface Visit {
  page: Page;
  address: string;
  /** Opens the app as a phone would: `open('?link=…')` brings a link along. */
  open(query?: string): Promise<void>;
  /** Switches a failure on for the next requests, see sandbox/README.md. */
  fault(fault: object): Promise<void>;
  /** Messages of the console that this journey expects, such as the browser's own about a refused request. */
  allow(message: RegExp): void;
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
