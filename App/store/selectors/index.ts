import type { RootState } from '../state';

/** What screens, flows and middlewares ask of the store. Each takes the whole state. */

export * from './appStatus';
export * from './auth';
export * from './creditFacts';
export * from './creditTab';
export * from './devMenu';
export * from './local';
export { makeStateToIdentitySelector } from './makeStateToIdentitySelector';
export * from './member';
export * from './navigation';
export * from './prompts';
export * from './push';
export * from './requests';
export * from './statusActivity';
export * from './tileLoading';

export const getIdentityState = ({ identity }: RootState) => identity;
export const getLocalState = ({ local }: RootState) => local;
/** What the last flexible event named; later events refer to it. */
export const getCachedFlexData = ({ analytics }: RootState) => analytics;
