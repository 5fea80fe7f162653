/*
 * Shows the closing screen of the set-up and passes the press on its button to the flow.
 */
import { getFirstName } from 'auth-tools/selectors';
import { ConfirmationScreen } from '@/components/layout/ConfirmationScreen';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';

export function CashFlowOnboardingConfirmationScreen({ onSubmit }: { onSubmit: () => void }) {
  // The name may be missing, and then a title worded without one is used, so no gap is left in the
  // greeting.
  const name = useMember(getFirstName);
  return (
    <ConfirmationScreen
      title={name ? t('cashFlowOnboardingConfirmationTitle', { name }) : t('cashFlowOnboardingConfirmationTitleNoName')}
      subtitle={t('cashFlowOnboardingConfirmationSubtitle')}
      cta={t('cashFlowOnboardingConfirmationCta')}
      onSubmit={onSubmit}
    />
  );
}
