/*
 * Names the three progress states and gives each a main and a background color from the theme.
 */
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

export const PROGRESS_STATUS = { COMPLETE: 'COMPLETE', ERROR: 'ERROR', INCOMPLETE: 'INCOMPLETE' } as const;
/**
 * Used as the key of both color records, so a new status needs a color in each to pass type
 * checking.
 */
export type ProgressStatus = keyof typeof PROGRESS_STATUS;

export const PROGRESS_STATUS_COLORS: Record<ProgressStatus, string> = {
  COMPLETE: colors['green-light'],
  ERROR: colors['yellow-light'],
  INCOMPLETE: colors.white,
};

export const PROGRESS_STATUS_BACKGROUND_COLORS: Record<ProgressStatus, string> = {
  COMPLETE: colors['green-lightest'],
  ERROR: colors['yellow-lightest'],
  INCOMPLETE: colors['neutral-lightest'],
};
