import { TabEmptyStateScreen } from '@/components/states/TabEmptyStateScreen';
import { emptyStateCreditScore } from '@/Images/credit';
import { t } from '@/i18n';

/** What a score is good for: the first step of the activation that the credit tab starts. */
export const EmptyStateCTAScreen = ({ skipValueProps }: { skipValueProps: () => void }) => (
  <TabEmptyStateScreen
    image={emptyStateCreditScore}
    titleText={t('creditScoreTabEmptyStateTitle')}
    descriptionText={t('creditScoreTabEmptyStateDescription')}
    ctaText={t('creditScoreTabEmptyStateCTA')}
    onPressCta={() => skipValueProps()}
  />
);
