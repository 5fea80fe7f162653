import { type TapirConfiguration, TapirModule } from 'shell/modules/TapirModule';
import { createNamedLogger } from '@/boot/logging';
import { IS_AVAILABLE, isNativeModuleAvailable } from '../availability';
import * as redux from '../redux';
import { consoleForwarding } from './consoleForwarding';
import * as constants from './constants';
import { eventLog } from './eventLog';
import { http } from './http';
import type { Features } from './moduleConfiguration';
import { timeline } from './timeline';
import { timerHook } from './timerHook';
import { webSocket } from './webSocket';

const DEFAULT_FEATURES: Features = {
  http: isNativeModuleAvailable,
  eventlog: isNativeModuleAvailable,
  logger: isNativeModuleAvailable,
  timeline: isNativeModuleAvailable,
  settimeout: false,
};

const logger = createNamedLogger('Tapir');

let configuration: TapirConfiguration | undefined;
let features: Features = {};

const readConfiguration = async () => {
  configuration = await TapirModule?.getConfiguration();
  return configuration;
};

const updateModuleConfigurations = () => {
  for (const part of [webSocket, http, timerHook, eventLog, timeline]) {
    part.setConfiguration({ ...configuration, features: { ...features } });
  }
};

/** The app's side of the desktop debugging tool. */
export const TapirClient = {
  constants,
  eventLog,
  http,
  logger: consoleForwarding,
  redux,
  timeline,
  webSocket,

  isEnabled: async () => IS_AVAILABLE && !!(configuration ?? (await readConfiguration()))?.enabled,

  configuration: {
    get: async () => TapirModule?.getConfiguration(),
    /** Connects anew, or no more. */
    async set(changes: Partial<TapirConfiguration>) {
      await TapirModule?.setConfiguration(changes);
      await readConfiguration();
      updateModuleConfigurations();
    },
  },

  /** Settles which features are on. The parts collect events at once, and send them when the configuration is there. */
  async start(options?: Features) {
    features = IS_AVAILABLE ? { ...DEFAULT_FEATURES, ...options } : {};
    consoleForwarding.setEnabled(!!features.logger);
    updateModuleConfigurations();
    if (!IS_AVAILABLE) return;
    TapirModule?.onStarted();
    if (await TapirClient.isEnabled()) updateModuleConfigurations();
    logger.debug('started. feature configuration:', features);
  },
};
