import { useSelector } from 'react-redux';
import { ConfirmationScreen } from '@/components/layout/ConfirmationScreen';
import { t } from '@/i18n';
import { getFirstName } from '@/store/selectors';

export function CashFlowOnboardingConfirmationScreen({ onSubmit }: { onSubmit: () => void }) {
  const name = useSelector(getFirstName);
  return (
    <ConfirmationScreen
      title={name ? t('cashFlowOnboardingConfirmationTitle', { name }) : t('cashFlowOnboardingConfirmationTitleNoName')}
      subtitle={t('cashFlowOnboardingConfirmationSubtitle')}
      cta={t('cashFlowOnboardingConfirmationCta')}
      onSubmit={onSubmit}
    />
  );
}
