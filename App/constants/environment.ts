import { buildConfiguration } from 'shell/buildConfiguration';
import type { ValueOf } from './ValueOf';

export const APP_VERSION = '9.15.0';

/** The name under which the app's servers know it. */
export const APPLICATION_ID = 'quillhaven-mobile';

/** What a build may say beyond the addresses that every build has. */
interface OptionalSettings {
  BUILD_NUMBER?: string;
  GOOGLE_PLACES_KEY?: string;
  /** Set to anything: sign-up and sign-in carry the mark that lets automated tests past the fraud check. */
  IDENTITY_ANTIFRAUD_PASS?: string;
  /** Set to anything: the debugging client stays off. */
  TAPIR_DISABLED?: string;
  /** The legacy activity log, in builds that still write to it. */
  QHA_ACTIVITY_URL?: string;
  /** Where our pictures are delivered from. */
  QH_CDN_HOST?: string;
  /** Base of the web tracking package's log endpoint. */
  BASE_URI?: string;
  /** Logins of the aggregator's test banks, by provider id; only in developers' builds. */
  [testBankLogin: `DAG_${number}_${'LOGIN' | 'PASSWORD'}`]: string | undefined;
}

type Environment = typeof buildConfiguration & OptionalSettings;

/** The build's settings. Complete before anything else loads, and never written afterwards. */
export const environment: Environment = { ...buildConfiguration };

/** Where a build runs, as analytics messages name it. */
export const DEPLOYABLE_ENVIRONMENTS = {
  PROD: 'prod',
  STAGE: 'stage',
  DEV: 'dev',
  TEST: 'test',
  TEST_CI: 'test_ci',
} as const;

type DeployableEnvironment = ValueOf<typeof DEPLOYABLE_ENVIRONMENTS>;

const ENVIRONMENT_BY_RELEASE_STAGE: Partial<Record<string, DeployableEnvironment>> = {
  production: DEPLOYABLE_ENVIRONMENTS.PROD,
  beta: DEPLOYABLE_ENVIRONMENTS.PROD,
  staging: DEPLOYABLE_ENVIRONMENTS.STAGE,
  development: DEPLOYABLE_ENVIRONMENTS.DEV,
};

export const DEPLOYABLE_ENVIRONMENT = ENVIRONMENT_BY_RELEASE_STAGE[environment.RELEASE_STAGE ?? ''];
