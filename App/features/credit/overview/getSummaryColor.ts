import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

/** Behind the score, and in the top bar while the score is in view. */
export const getSummaryColor = (isEmptyState: boolean) => colors[isEmptyState ? 'neutral-lightest' : 'blue-lightest'];
