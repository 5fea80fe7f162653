import { TapirModule } from 'shell/modules/TapirModule';
import { createNamedLogger } from '@/boot/logging';
import { IS_AVAILABLE } from './availability';
import type { TapirClient } from './client/TapirClient';

type Client = typeof TapirClient;

const MOST_WAITING = 250;

const logger = createNamedLogger('Tapir');

let client: Client | undefined;
let loading: Promise<Client> | undefined;
let waiting: ((client: Client) => void)[] = [];

/** The client, once it runs. */
export const getTapirClient = () => client;

/** Tells the client something. Until it runs, the newest messages wait for it. */
export const tellTapir = (message: (client: Client) => void) => {
  if (client) return message(client);
  if (!IS_AVAILABLE) return;
  waiting.push(message);
  if (waiting.length > MOST_WAITING) waiting.shift();
};

const load = async () => {
  const { startUp } = await import('./client/startUp');
  client = startUp();
  for (const message of waiting) message(client);
  waiting = [];
  return client;
};

/** Starts the client, which is a script of its own: an app without a debugging tool does without it. */
export const loadTapirClient = () => {
  loading ??= load().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
};

/** Start-up calls it. The client runs from the start where somebody has set up a tool. */
export const startTapir = async () => {
  if (!IS_AVAILABLE) return;
  try {
    const configuration = await TapirModule?.getConfiguration();
    if (configuration?.enabled) await loadTapirClient();
  } catch (error) {
    logger.warn('could not start', error);
  }
};
