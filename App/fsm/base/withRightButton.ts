import type { ScreenConfigRecord, TopBarButton } from 'shell/navigation';

/** The screen with another button at the top right. Nothing of the one it had may stay: neither its text nor its label. */
export const withRightButton = (screen: ScreenConfigRecord, rightButton: TopBarButton): ScreenConfigRecord => ({
  ...screen,
  topBar: { ...screen.topBar, rightButton },
});
