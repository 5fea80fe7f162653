import { ErrorScreen } from '@/components/states/ErrorScreen';
import { cloudTrouble } from '@/Images/states';
import { t } from '@/i18n';

/** In place of what couldn't be loaded, on screens whose page impression doesn't wait for their content. */
export function LoadProblem({ onRetry }: { onRetry?: () => unknown }) {
  return (
    <ErrorScreen
      picture={cloudTrouble}
      title={t('loadableScreenErrorTitle')}
      description={t(
        onRetry ? 'loadableScreenErrorRetriableDescription' : 'loadableScreenErrorNonretriableDescription',
      )}
      buttonText={t('refresh')}
      onButtonPress={onRetry}
      hideSupport
    />
  );
}
