import { configureProgressBar } from '@/components/states/configureProgressBar';
import { TU_ACTIVATION_PROGRESS_BAR_PROPS } from '@/constants/app';

/** For the screens that may be a step of the credit score's activation. */
export const withActivationProgress = configureProgressBar(TU_ACTIVATION_PROGRESS_BAR_PROPS);
