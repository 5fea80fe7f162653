import { getScreenConfig } from './screenConfigs';
import { Tabs } from './tabs';

/** What a screen's appearance is called where members are asked for feedback. A tab comes before the screen in it. */
export const findEngageEvent = (route: string) =>
  Object.values(Tabs).find(({ screen, engageEvent }) => screen.route === route && engageEvent)?.engageEvent ??
  getScreenConfig(route)?.engageEvent;
