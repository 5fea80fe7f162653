import type { TapirConfiguration } from 'shell/modules/TapirModule';
import type { ColorHint, FEATURE } from './constants';

export type Features = Partial<
  Record<Exclude<(typeof FEATURE)[keyof typeof FEATURE], 'http'>, boolean> & {
    /** A record also colours the timeline of requests. */
    http: boolean | { colorHint?: ColorHint };
  }
>;

/** What each part of the client is told. The configuration's fields are missing until it has been read. */
export interface ModuleConfiguration extends Partial<TapirConfiguration> {
  features: Features;
}
