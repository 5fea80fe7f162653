/*
 * Passes each analytics event, with its name and properties, to `report`; the promise has no value
 * and waits for nothing else.
 */
import { nativeModule } from '../nativeModule';
import { report } from '../reports';

interface QHAmplitudeModule {
  /** Resolves when the phone has taken the event. */
  trackEvent(eventName: string, properties: Record<string, unknown>): Promise<void>;
}

export const QHAmplitude = nativeModule<QHAmplitudeModule>('QHAmplitude', {
  async trackEvent(eventName, properties) {
    report('QHAmplitude.trackEvent', eventName, properties);
  },
});
