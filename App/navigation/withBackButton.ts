import type { ScreenConfigRecord } from 'shell/navigation';

/** A copy that shows a back button whatever the config says, and may do something else on the way back. */
export const withBackButton = (
  screenConfig: ScreenConfigRecord,
  overrideBackPress = screenConfig.overrideBackPress,
): ScreenConfigRecord => ({
  ...screenConfig,
  ...(overrideBackPress && { overrideBackPress }),
  topBar: { ...screenConfig.topBar, hideBackButton: false },
});
