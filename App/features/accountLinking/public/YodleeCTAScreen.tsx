import { TabEmptyStateScreen } from '@/components/states/TabEmptyStateScreen';
import { binoculars } from '@/Images/accountLinking';
import { t } from '@/i18n';

/** Says why cash flow needs linked accounts, before the linking begins. */
export function YodleeCTAScreen({ finishValueProps }: { finishValueProps: () => void }) {
  return (
    <TabEmptyStateScreen
      image={binoculars}
      titleText={t('yodleeCTAScreenTitle')}
      descriptionText={t('yodleeCTAScreenDescription')}
      ctaText={t('linkMyAccounts')}
      onPressCta={() => finishValueProps()}
    />
  );
}
