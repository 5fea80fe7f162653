/*
 * Turns the shared income screen into a set-up step with its own wording and tracking location.
 * The flow supplies the callbacks, while whatever is set after the spread cannot be changed from
 * there.
 */
import { EDIT_INCOME_CTA_LOCATIONS } from '@/constants/cashFlow';
import {
  EnterEstimatedIncomeScreen,
  type EnterEstimatedIncomeScreenProps,
} from '@/features/spending/public/EnterEstimatedIncomeScreen';
import { t } from '@/i18n';
import { asSetUpStep } from './asSetUpStep';

export const CashFlowOnboardingEstimatedIncomeScreen = asSetUpStep((props: EnterEstimatedIncomeScreenProps) => (
  <EnterEstimatedIncomeScreen
    {...props}
    title={t('enterEstimatedIncomeTitle')}
    subtitle={t('cashFlowFtueEstimatedIncomeSubtitle')}
    ctaText={t('continue')}
    location={EDIT_INCOME_CTA_LOCATIONS.CASH_FLOW_FTUE}
    entityName="cash_flow_onboarding_estimated_income_screen"
  />
));
