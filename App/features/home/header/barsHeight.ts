import { Metrics } from '@/theme';

/** What the status bar and the top bar cover of a screen that is drawn under them. */
export const BARS_HEIGHT = Metrics.statusBarHeight + Metrics.topBarHeight;
