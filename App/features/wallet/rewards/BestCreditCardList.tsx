/*
 * Shows one row that leads to the best cards for the selected category, on a page of its own or in
 * the marketplace. `TARGETS` decides both the wording and the destination, and the two are
 * independent: a category can have a name without a page.
 */
import dayjs from 'dayjs';
import type { RewardCategory } from 'play-your-cards-right/categories';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';

/** Without a page of its own, a category leads to the marketplace. */
const TARGETS: Partial<Record<RewardCategory, { name: string; page?: string }>> = {
  GAS: { name: t('gas'), page: ExternalLinks.BEST_CREDIT_CARDS_GAS },
  GROCERIES: { name: t('groceries'), page: ExternalLinks.BEST_CREDIT_CARDS_GROCERIES },
  DINING: { name: t('dining'), page: ExternalLinks.BEST_CREDIT_CARDS_DINING },
  ENTERTAINMENT: { name: t('entertainment'), page: ExternalLinks.BEST_CREDIT_CARDS_ENTERTAINMENT },
  TRAVEL: { name: t('travel') },
};

/** Leads to the month's best cards for a category. */
export function BestCreditCardList({ selectedCategory }: { selectedCategory: RewardCategory }) {
  const { push, openPage } = useNavigate();
  // A category missing from the table gives neither name nor page, hence the general text and the
  // marketplace. TRAVEL has a name but no page: its text names travel, and the press still opens
  // the marketplace.
  const { name, page } = TARGETS[selectedCategory] ?? {};
  // Month in full and year, read from the phone's clock at each drawing.
  const date = dayjs().format('MMMM YYYY');
  const footerText = name
    ? t('rewardsSeeBestCategoryCreditCardsCta', { category: name.toLowerCase(), date })
    : t('rewardsSeeBestCreditCardsCta', { date });

  const open = () => {
    if (page) openPage(page);
    else push(ScreenConfigs.Market.CreditCards);
    // Sends the very text that was on the row, so the event tells category and month.
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_FOOTER_CLICK, {
      footerText,
      cardPosition: 1,
    });
  };
  return <Cell title={footerText} titleNumberOfLines={3} useRightArrow hasBorderTop hasBorderBottom onPress={open} />;
}
