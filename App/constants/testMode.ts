import { environment } from './environment';

/** On in the staging build only: canned replies, test data and tools for testers. */
export const IS_TEST_MODE = environment.RELEASE_STAGE === 'staging';
