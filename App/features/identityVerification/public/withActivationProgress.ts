import { configureProgressBar } from '@/components/states/configureProgressBar';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';

const { colors } = DesignTokens;

/** The progress bar over the screens that verify the member's identity. @public */
export const TU_ACTIVATION_PROGRESS_BAR_PROPS = {
  progressBarProps: { unfilledColor: colors['neutral-lightest'], filledColor: colors['green-light'], barHeight: 6 },
  get progressTitle() {
    return t('creditHistory');
  },
};

/** For the screens that may be a step of the credit score's activation. */
export const withActivationProgress = configureProgressBar(TU_ACTIVATION_PROGRESS_BAR_PROPS);
