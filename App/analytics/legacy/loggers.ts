import { sendHttp } from 'shell/http';

/** A legacy event with everything that goes with it. */
export interface LegacyEvent {
  eventType: string;
  eventProps: Readonly<Record<string, unknown>>;
  globalProps: Readonly<Record<string, unknown>>;
  userProps: Readonly<Record<string, unknown>>;
}

/** Writes to the log that events went to before Amplitude. */
export const createActivityLog = (url: string) => async (event: LegacyEvent) => {
  await sendHttp({ url, method: 'POST', json: event });
};
