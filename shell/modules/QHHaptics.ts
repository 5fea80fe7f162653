/*
 * Plays haptic feedback as a vibration whose length stands for its strength.
 */
import { Vibration } from 'react-native';
import { nativeModule } from '../nativeModule';

interface QHHapticsModule {
  impactFeedback(style: string): void;
  getConstants(): {
    types: { success: string; warning: string; error: string };
    styles: { light: string; medium: string; heavy: string };
  };
}

/**
 * The keys have to be the values of `styles` below, since callers pass those to `impactFeedback`:
 * `heavy` looks up 40, twice as long as `medium`.
 */
const MILLISECONDS: Record<string, number> = { light: 10, medium: 20, heavy: 40 };

export const QHHaptics = nativeModule<QHHapticsModule>('QHHaptics', {
  impactFeedback: (style) => Vibration.vibrate(MILLISECONDS[style]),
  getConstants: () => ({
    types: { success: 'success', warning: 'warning', error: 'error' },
    styles: { light: 'light', medium: 'medium', heavy: 'heavy' },
  }),
});
