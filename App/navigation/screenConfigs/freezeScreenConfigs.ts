import type { ScreenConfigRecord } from 'shell/navigation';
import type { AmplitudeEventConfig } from '@/analytics/events';
import type { Feature, ScreensOf } from '@/assembly/screens/featureScripts';
import type { RootState } from '@/store/state';

/** A screen as the app registers it. Shared records: copy one before adding buttons; `withProps` adds properties. */
export interface RegisteredScreenConfig extends ScreenConfigRecord {
  /** Whose `screens.ts` has the component. */
  feature: Feature;
  /** An event for each time the screen appears. */
  legacyAnalytics?: {
    amplitudeEventConfig: AmplitudeEventConfig;
    /** `screenMetadata` are the properties that the screen was opened with. */
    getAmplitudeEventDetails?(state: RootState, screenMetadata: Record<string, unknown>): Record<string, unknown>;
  };
}

type Configs = Record<string, RegisteredScreenConfig>;

/** Only their configs are there, and nothing opens them. */
type WithoutComponent = 'ContentPackScreen' | 'SpendingLeftToSaveDetailsScreen';

/** The component of each has to be in the `screens.ts` of its feature. */
type Checked<Group> = {
  [Key in keyof Group]: RegisteredScreenConfig &
    (Group[Key] extends { feature: infer Owner extends Feature }
      ? { componentName: keyof ScreensOf<Owner> | WithoutComponent }
      : unknown);
};

/**
 * Each keeps the very names of its feature and component, by which `withProps` finds what that asks for, and its route.
 */
type Frozen<Group extends Configs> = {
  readonly [Key in keyof Group]: Readonly<
    RegisteredScreenConfig & Pick<Group[Key], 'feature' | 'componentName' | 'route'>
  >;
};

export const freezeScreenConfigs = <const Group extends Checked<Group>>(configs: Group): Frozen<Group> =>
  Object.freeze({ ...configs });
