import { DesignTokens } from '@/theme/designTokens';

/** A section with more rows offers a link to the rest. */
export const CREDIT_FACTOR_MAX_ROWS_PER_SECTION = 3;
export const CREDIT_FACTOR_PRIORITY_SECTION_BACKGROUND_COLOR = DesignTokens.colors['blue-lightest'];
