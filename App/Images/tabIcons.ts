import { DesignTokens } from '@/components/theme/designTokens';
import { icon, picture } from './picture';

/** The tab bar tints the lines; the selected tab's icon also has a green part, which stays green. */
const tabIcon = (lines: string, accent: string) => ({
  inactive: icon(lines),
  active: picture(
    24,
    24,
    `<path fill="${DesignTokens.colors['green-lighter']}" d="${accent}"/>${strokes(lines)}`,
  ),
});

const HOUSE = 'M4 11l8-7 8 7v9h-5.5v-5.5h-5V20H4z';
const STAR = 'M12 3.5l2.6 5.5 6 .8-4.4 4.2 1.1 6L12 17.1 6.7 20l1.1-6-4.4-4.2 6-.8z';

export const home = tabIcon(HOUSE, HOUSE);
export const creditScore = tabIcon('M4.5 18.5a9 9 0 1 1 15 0zM12 14l3.5-4.5', 'M4.5 18.5a9 9 0 1 1 15 0z');
export const netWorth = tabIcon('M5 20v-6h3.5v6M10.250 20V9.5h3.5V20M15.5 20V4.5H19V20M3 20h18', 'M15.5 20V4.5H19V20z');
export const spending = tabIcon('M4 8h15M15 4l4 4-4 4M20 16H5M9 12l-4 4 4 4', 'M12 4.5');
export const maximize = tabIcon(STAR, STAR);
export const market = tabIcon('M5 8h14l1 12H4zM8.5 11V7a3.5 3.5 0 0 1 7 0v4', 'M5 8h14l1 12H4z');
