import type { ScreenConfigRecord } from 'shell/navigation';
import type { AmplitudeEventConfig } from '@/analytics/events';
import type { RootState } from '@/store/state';

/** A screen as the app registers it. Shared records: copy one before adding `passProps` or buttons. */
export interface RegisteredScreenConfig extends ScreenConfigRecord {
  /** An event for each time the screen appears. */
  legacyAnalytics?: {
    amplitudeEventConfig: AmplitudeEventConfig;
    /** `screenMetadata` are the properties that the screen was opened with. */
    getAmplitudeEventDetails?(state: RootState, screenMetadata: Record<string, unknown>): Record<string, unknown>;
  };
}

type Frozen<Configs> = {
  readonly [Key in keyof Configs]: Readonly<
    RegisteredScreenConfig & Pick<Configs[Key], 'componentName' & keyof Configs[Key]>
  >;
};

export const freezeScreenConfigs = <const Configs extends Record<string, RegisteredScreenConfig>>(
  configs: Configs,
): Frozen<Configs> => Object.freeze({ ...configs }) as Frozen<Configs>;
