/*
 * Draws sample cards with the same cell that shows real ones, for a member who has reported none.
 * Pressing a sample runs the callback for adding a card. The active status keeps the cell's notice
 * about inactive cards away.
 */
import { t } from '@/i18n';
import { CARD_STATUS } from '../rewards/rewardEnums';
import { LandingCreditCardCell } from './LandingCreditCardCell';

const TRAVEL = { category: t('travel').toLowerCase() };

/**
 * The last sample has no title, so it reads as a second card under the title before it.
 */
const SAMPLES = [
  {
    bonusCurrency: t('rewardTypePoints'),
    bonusRate: 3,
    cardName: t('rewardsEarnEmptyStateCardName1'),
    title: t('rewardsEarnTopEarningCardTitle', TRAVEL),
  },
  {
    bonusCurrency: t('rewardTypeCash'),
    bonusRate: 2,
    cardName: t('rewardsEarnEmptyStateCardName2'),
    title: t('rewardsEarnOtherCardTitle', TRAVEL),
  },
  { bonusCurrency: t('rewardTypeMiles'), bonusRate: 2, cardName: t('rewardsEarnEmptyStateCardName3') },
];

/** What the landing would tell a member who had reported their cards. */
export const EmptyStateUserCards = ({ onPressAddCard }: { onPressAddCard: () => void }) =>
  SAMPLES.map((sample, index) => (
    <LandingCreditCardCell
      key={sample.cardName}
      {...sample}
      isSampleData
      status={CARD_STATUS.ACTIVE}
      index={index}
      onPressCta={onPressAddCard}
    />
  ));
