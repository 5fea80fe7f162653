import { v4 as uuid } from 'uuid';
import { buildConfiguration } from '../buildConfiguration';
import { cookies } from '../cookies';
import { optionalNativeModule } from '../nativeModule';
import { report } from '../reports';
import { storage } from '../storage';
import { QHDevice } from './QHDevice';

/** What the phone keeps about the desktop debugging tool. */
export interface TapirConfiguration {
  /** Nothing is sent while this is false. */
  enabled: boolean;
  /** Where the tool listens, with its port if it has one. */
  hostname: string;
  deviceId: string;
  /** Another one after each start of the app. */
  sessionId: string;
  /** Asks for the tool in a beta build, where it is off otherwise. */
  forceEnabled: boolean;
}

interface TapirModuleOperations {
  getConfiguration(): Promise<TapirConfiguration>;
  setConfiguration(configuration: Partial<TapirConfiguration>): Promise<unknown>;
  /** By name, the cookies that requests to this origin ("https://example.com") carry. */
  getCookies(origin: string): Promise<Record<string, string>>;
  onStarted(): void;
  create(stopwatch: string, options: object): void;
  start(stopwatch: string, workName: string, workId: string, priority: number): void;
  stop(stopwatch: string, workId: string, result: unknown): void;
  record(stopwatch: string, ...values: unknown[]): void;
  report(...values: unknown[]): void;
}

type Settings = Pick<TapirConfiguration, 'hostname' | 'forceEnabled'>;

const STORAGE_KEY = 'tapir';
const sessionId = uuid();

const readSettings = async (): Promise<Settings> => ({
  hostname: '',
  forceEnabled: false,
  ...JSON.parse((await storage.getItem(STORAGE_KEY)) ?? '{}'),
});

const mayConnect = ({ hostname, forceEnabled }: Settings) => {
  const stage = buildConfiguration.RELEASE_STAGE;
  return hostname !== '' && (['staging', 'development'].includes(stage) || (stage === 'beta' && forceEnabled));
};

/** Measurements are for the tool alone. */
let isEnabled = false;
const reportIfEnabled =
  (operation: string) =>
  (...values: unknown[]) => {
    if (isEnabled) report(`TapirModule.${operation}`, ...values);
  };

/** Missing where the native part of a release leaves it out. */
export const TapirModule = optionalNativeModule<TapirModuleOperations>('TapirModule', {
  async getConfiguration() {
    const settings = await readSettings();
    isEnabled = mayConnect(settings);
    return { ...settings, enabled: isEnabled, deviceId: QHDevice.systemInfo.uniqueId, sessionId };
  },
  async setConfiguration({ hostname, forceEnabled }) {
    const { hostname: oldHostname, forceEnabled: wasForced } = await readSettings();
    const settings: Settings = { hostname: hostname ?? oldHostname, forceEnabled: forceEnabled ?? wasForced };
    await storage.setItem(STORAGE_KEY, JSON.stringify(settings));
  },
  async getCookies(origin) {
    const found = Object.values(await cookies.get(origin));
    return Object.fromEntries(found.map(({ name, value }) => [name, value]));
  },
  onStarted: reportIfEnabled('onStarted'),
  create: reportIfEnabled('create'),
  start: reportIfEnabled('start'),
  stop: reportIfEnabled('stop'),
  record: reportIfEnabled('record'),
  report: reportIfEnabled('report'),
});
