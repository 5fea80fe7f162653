import { createContext } from 'react';

interface RefreshControlSettings {
  /** Lists offer to pull them down. */
  enableRefreshControl: boolean;
  refreshing: boolean;
  onRefresh?: () => void;
  /** How far down the indicator is drawn, in points. */
  progressViewOffset?: number;
}

/** What the screen around a list does when the member pulls the list down. */
export const RefreshControlContext = createContext<RefreshControlSettings>({
  refreshing: false,
  enableRefreshControl: false,
});
