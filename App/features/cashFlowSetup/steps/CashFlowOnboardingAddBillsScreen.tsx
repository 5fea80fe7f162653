/*
 * Dresses the shared add-bills screen as a set-up step; its fixed texts follow the spread, so they
 * win over props of the same name.
 */
import { AddBillsScreen, type AddBillsScreenProps } from '@/features/bills/public/AddBillsScreen';
import { t } from '@/i18n';
import { asSetUpStep } from './asSetUpStep';

export const CashFlowOnboardingAddBillsScreen = asSetUpStep((props: AddBillsScreenProps) => (
  <AddBillsScreen
    {...props}
    title={t('cashFlowFtueBillsTitle')}
    subtitle={t('cashFlowFtueBillsSubtitle')}
    entityName="cash_flow_onboarding_add_bills_screen"
  />
));
