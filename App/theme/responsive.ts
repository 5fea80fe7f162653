import { QHDevice } from 'shell/modules/QHDevice';
import { Metrics } from './metrics';

const { screenHeight } = Metrics;

/** How tall the window was at start. The flags overlap: the tallest screen is also a large one. */
export const Responsive = {
  smallestScreen: screenHeight <= 480,
  smallScreen: screenHeight <= 568,
  mediumScreen: screenHeight < 667,
  largeScreen: screenHeight >= 667,
  XLargeScreen: screenHeight >= 812,
  XXLargeScreen: screenHeight >= 896,
  tabletScreen: QHDevice.systemInfo.isTablet,
};
