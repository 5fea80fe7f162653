/*
 * Shows a reported card with its picture, rating, rewards and perks, and lets the member remove
 * it. The offer's status decides between a reflection and a notice that the card is outdated,
 * while hasRewards decides between the reward sections and a short message. Removal goes from the
 * link through a confirming alert to useCardRemoval, whose isRemoving then replaces the whole
 * content with a status text.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import { Ionicons } from '@/components/images/Ionicons';
import { ProductRating } from '@/components/images/ProductRating';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { ALERT_TYPE } from '@/constants/alerts';
import { DEFAULT_FEATURE_ACTIVATION_STATES } from '@/constants/featureActivation';
import { MirroredCardImage } from '@/features/marketplace/public/MirroredCardImage';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CardSection } from '../CardSection';
import { PYCR_CARD_IMAGE_HEIGHT, PYCR_CARD_IMAGE_WIDTH } from '../cardImageSize';
import { CARD_STATUS_ACTIVE, getCardPictureAddress } from '../getCardPictureAddress';
import { generateRewardCategoryRatesList, getPerkTexts } from '../rewards/rewardTexts';
import type { UserCard } from '../rewards/UserCard';
import { useCardRemoval } from './useCardRemoval';

const { colors } = DesignTokens;

interface Props {
  /**
   * The value statement comes with cards that were ranked for a category. Cards opened from the
   * wallet or the list of all cards may lack it, and its line is then left out.
   */
  card: UserCard & { cardValueStatement?: string };
  /** All that the member has reported. */
  filteredUserCards: readonly UserCard[];
}

/** What one of the member's cards is good for. */
export function PYCRCardDetails({ card, filteredUserCards }: Props) {
  const { offer, cardValueStatement } = card;
  // An offer may come without details. The empty object lets the destructuring pass, and the card
  // then shows the message for missing rewards.
  const { programName, rating } = offer.details ?? {};
  const cardName = transformHtmlEntities(offer.name);
  const scrollView = useRef<ScrollView>(null);
  // The hook is told how many cards are reported, this one included, and not which they are.
  const { remove, isRemoving } = useCardRemoval(card, filteredUserCards.length);

  // Depends on two strings and not on the card, so a new card object with the same name and
  // program does not count as another view.
  useEffect(() => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_CARD_DETAILS.VIEWED_PAGE, {
      pageState: DEFAULT_FEATURE_ACTIVATION_STATES.ACTIVATED,
      cardName,
      program: programName,
    });
  }, [cardName, programName]);

  // The first button has no handler, so backing out changes nothing. Removal starts from the
  // destructive button alone.
  const askToRemove = () =>
    openAlert({
      type: ALERT_TYPE.PYCR_REMOVE_CARD,
      title: t('rewardsPYCRRemoveCardModalTitle'),
      buttons: [{ text: t('noGoBack') }, { text: t('yesRemoveIt'), style: 'destructive', onPress: remove }],
    });

  // All three must be present, but an empty list of perks is enough: the card then shows its
  // program and no perks section. The flag also holds back the value statement.
  const hasRewards = !!(programName && card.rewardCategoryRates && offer.details?.perks);
  // Any change in content height scrolls back to the top, so the short removal text is not left
  // out of view after a long page. The delete link goes away with the rest, so removal cannot be
  // asked for twice. A rating of 0 is turned into false because React Native cannot render a bare
  // number outside a text.
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onContentSizeChange={() => scrollView.current?.scrollTo({ y: 0 })}
      >
        {isRemoving ? (
          <AppText role="status" style={styles.message}>
            {t('removingAccount')}
          </AppText>
        ) : (
          <>
            <View>
              <MirroredCardImage
                uri={getCardPictureAddress(offer)}
                width={PYCR_CARD_IMAGE_WIDTH}
                height={PYCR_CARD_IMAGE_HEIGHT}
                hasMirror={offer.status === CARD_STATUS_ACTIVE}
              />
              <View style={styles.facts}>
                <AdvertiserDisclosureWithImpression />
                <AppText accessibilityRole="header" style={styles.name}>
                  {cardName}
                </AppText>
                {!!rating && <ProductRating rating={rating} />}
                {hasRewards && cardValueStatement && <AppText style={styles.text}>{cardValueStatement}</AppText>}
              </View>
              {offer.status !== CARD_STATUS_ACTIVE && <OutdatedDisclaimer />}
              {hasRewards ? (
                <Rewards card={card} />
              ) : (
                <AppText style={styles.message}>{t('rewardsCardEmptyState')}</AppText>
              )}
            </View>
            <DeleteLink onPress={askToRemove}>{t('rewardsRemoveCard')}</DeleteLink>
          </>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Appears for any status other than active, a missing one included.
 */
const OutdatedDisclaimer = () => (
  <CardSection>
    <View style={styles.alert}>
      <Ionicons name="alert-circle" size={Metrics.icons.tiny} color={colors['yellow-dark']} />
      <AppText style={styles.subheading}>{t('rewardsCardInactiveDisclaimerHeader')}</AppText>
    </View>
    <AppText style={styles.text}>{t('rewardsInactiveCardDisclaimer')}</AppText>
  </CardSection>
);

/**
 * Rendered only when hasRewards is true, so the program name and perks are there despite the
 * fallback below.
 */
function Rewards({ card }: Pick<Props, 'card'>) {
  const { programName, perks, rewardType, rewardRateNotes } = card.offer.details ?? {};
  // The reward type sits in the offer's details, while the generator takes it beside the card's
  // own fields, so it is copied up one level.
  const rates = generateRewardCategoryRatesList({ ...card, rewardType });
  // Sections without bullets are dropped together with their titles. The rate notes belong to the
  // rates section, so they disappear too when there are no rates.
  const perkTexts = getPerkTexts(perks);
  return (
    <>
      <CardSection title={t('rewardsDetailsHeader')}>
        <AppText style={styles.subheading}>{t('rewardsProgramSubHeader')}</AppText>
        <AppText style={styles.text}>{programName}</AppText>
      </CardSection>
      {rates.length > 0 && (
        <CardSection title={t('rewardsWhyUseThisCardHeader')}>
          {rewardRateNotes && <AppText style={styles.text}>{rewardRateNotes}</AppText>}
          <BulletList bullets={rates} />
        </CardSection>
      )}
      {perkTexts.length > 0 && (
        <CardSection title={t('rewardsPerksHeader')}>
          <BulletList bullets={perkTexts} />
        </CardSection>
      )}
    </>
  );
}

/**
 * The growing content with space-between pushes the delete link to the bottom when a card has
 * little to tell. Longer content simply scrolls, with the link at its end.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', paddingTop: Metrics.SPACING_XL },
  facts: { alignItems: 'flex-start', gap: Metrics.SPACING_XS, padding: Metrics.SPACING_MEDIUM },
  name: { ...Fonts.style.title, color: colors['neutral-darkest'] },
  subheading: { ...Fonts.style.bodySmall, fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  alert: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  message: { ...Fonts.style.body, margin: Metrics.SPACING_XL, textAlign: 'center', color: colors['neutral-darker'] },
});
