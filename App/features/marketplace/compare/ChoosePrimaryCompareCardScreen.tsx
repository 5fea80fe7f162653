/*
 * Lets the member pick one of their own cards for a comparison and hands its legacy id back to the
 * caller. The reported cards are loaded, sorted and split into the current card, shown on top, and
 * the others, listed as radio choices. A press on a row only stores the choice in local state; the
 * Compare button passes it to setCompareCardId and goes back. Form events share one name, and each
 * row reports an impression with the section it stands in.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { type ComponentProps, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { LoadableScreen } from '@/components/LoadableScreen';
import { AppText } from '@/components/text/AppText';
import { MonetizableEnum } from '@/constants/marketplace';
import { QH_APP_URL_PREFIX } from '@/constants/routes';
import { useGetUserCardsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { PageImpression } from '@/navigation/PageImpression';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getBestCardForCategory, type PycrCategory } from '../public/cardCategories';
import { CompareCardCell, CompareCardCellSeparator } from './CompareCardCell';
import { type ComparedCard, isPrimaryCard } from './comparedCards';

const { SWITCH_CARDS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE;

/**
 * Spread into the form's events and its impression, so that they can be matched by name.
 */
const FORM = { form_name: 'choose_compare_card' };
/**
 * The positions follow the screen from top to bottom: the current card is section 0 and the list
 * is section 1.
 */
const CURRENT_SELECTION = { section_name: 'current_selection', section_position: 0 };
const LINKED_CARDS = { section_name: 'linked_cards', section_position: 1 };

interface Props {
  primaryCardSelected?: ComparedCard;
  /** If the primary card isn't the member's, their best one for this counts as chosen. */
  category?: PycrCategory;
  /**
   * Receives the numeric legacy id, not the offer's id. Without this callback the Compare button
   * stays disabled.
   */
  setCompareCardId?: (legacyId: number) => void;
  /**
   * Without it the link to add a card isn't shown at all.
   */
  onPressAddMore?: () => void;
}

/**
 * Selection, sorting and the check for the primary card all go by this number, while the list keys
 * and the tracked card id use the offer's own id.
 */
const legacyIdOf = (offer?: ComparedCard) => offer?.details?.legacyId;

/** Lets the member compare with another of their own cards. */
export function ChoosePrimaryCompareCardScreen({
  primaryCardSelected,
  category,
  setCompareCardId,
  onPressAddMore,
}: Props) {
  const { data, loading, refetch } = useGetUserCardsQuery();
  const { goBack } = useNavigate();
  // Undefined means that nothing is chosen yet. The checks compare with undefined and don't test
  // for truthiness, so that an id of 0 would still count as a choice.
  const [selectedCardId, setSelectedCardId] = useState<number>();
  useUnmount(() => analytics.track('form_cancelled', FORM));

  // May be missing while loading or after a failure. The screen then gets shouldRenderContent
  // false, and the empty list below lets the remaining steps run without data.
  const reported = data?.userReportedCreditCards;
  const cards = reported?.cards ?? [];
  // map makes a new array, so sorting in place doesn't touch the query's result. An offer without
  // a legacy id sorts as 0: with 30, none and 12, the order becomes none, 12, 30.
  const offers = cards.map(({ offer }) => offer).sort((a, b) => (legacyIdOf(a) ?? 0) - (legacyIdOf(b) ?? 0));
  const holdsPrimary = offers.some((offer) => isPrimaryCard(offer, legacyIdOf(primaryCardSelected)));
  // The primary card is shown as current only if the member holds it. Otherwise their best card
  // for the category takes its place, and if there is none, the section is left out.
  const current = holdsPrimary ? primaryCardSelected : getBestCardForCategory(cards, category)?.offer;
  // Keeps the current card from being offered for a comparison with itself. With 12, 30 and 41 in
  // the wallet and 30 current, the choices are 12 and 41.
  const others = offers.filter((offer) => !isPrimaryCard(offer, legacyIdOf(current)));

  // The legacy id becomes the selection, and the card id serves only the event. Picking again
  // replaces the earlier choice, and nothing reaches the caller yet.
  const pick = (legacyId: number, cardId: string, impressionId?: string) => {
    analytics.track('optimize_selected_card_updated', {
      ...FORM,
      value_b: true,
      additional_attributes: { manage_product_impression_id: impressionId },
    });
    trackLegacyAmplitudeEvent(SWITCH_CARDS.CARD_SELECTED, { cardId });
    setSelectedCardId(legacyId);
  };

  const compare = () => {
    // The same condition enables the button. Here it also narrows the types, so that both values
    // can be used below.
    if (!setCompareCardId || selectedCardId === undefined) return;
    trackLegacyAmplitudeEvent(SWITCH_CARDS.SUBMIT);
    analytics.track('form_submitted', FORM);
    // The choice is handed over before going back, so the caller already has it when this screen
    // closes.
    setCompareCardId(selectedCardId);
    goBack();
  };

  // Undefined without a callback, in which case both spots below render nothing. With one, the
  // link shows in a single spot: in place of the list if there are no other cards, or else beneath
  // the Compare button.
  const addMore = onPressAddMore && <AddAnotherCard onPress={onPressAddMore} />;

  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!reported} handleRefresh={refetch}>
      <PageImpression>
        <View style={ApplicationStyles.screen.mainContainer}>
          <View style={styles.choices}>
            {current && (
              <>
                <Heading>{t('currentSelection')}</Heading>
                <CardRow section={CURRENT_SELECTION} card={current} isPrimary />
              </>
            )}
            {others.length > 0 ? (
              <ImpressionWrapper eventType="form_impression" payload={{ ...FORM, ...LINKED_CARDS }}>
                <Heading>{t('maximizeLinkedCardsTitle')}</Heading>
                <FlatList
                  role="radiogroup"
                  accessibilityLabel={t('maximizeLinkedCardsTitle')}
                  showsVerticalScrollIndicator={false}
                  keyboardDismissMode="on-drag"
                  data={others}
                  keyExtractor={({ id }) => id}
                  ItemSeparatorComponent={CompareCardCellSeparator}
                  renderItem={({ item }) => (
                    <CardRow section={LINKED_CARDS} card={item} selectedCardId={selectedCardId} onPress={pick} />
                  )}
                />
              </ImpressionWrapper>
            ) : (
              addMore
            )}
          </View>
          <Button enabled={!!setCompareCardId && selectedCardId !== undefined} onPress={compare}>
            {t('compare')}
          </Button>
          {others.length > 0 && addMore}
        </View>
      </PageImpression>
    </LoadableScreen>
  );
}

const Heading = ({ children }: { children: string }) => (
  <AppText accessibilityRole="header" style={styles.heading}>
    {children}
  </AppText>
);

/**
 * Wraps a cell in its impression. The section is taken out first, so it goes into the payload but
 * not to CompareCardCell, which gets the remaining props as they are. The institution and the
 * product may be missing, and their ids are then undefined.
 */
const CardRow = ({ section, ...cell }: ComponentProps<typeof CompareCardCell> & { section: object }) => (
  <ImpressionWrapper
    eventType="manage_product_impression"
    payload={{
      ...section,
      destination_url: `${QH_APP_URL_PREFIX}/${ScreenConfigs.Maximize.ChoosePrimaryCompareCard.route}`,
      marketplace_institution_id: cell.card.institution?.id,
      marketplace_offer_id: cell.card.id,
      marketplace_product_id: cell.card.product?.id,
      marketplace_product_type: PRODUCT_TYPES.CREDIT_CARDS,
      monetizable: MonetizableEnum.No,
    }}
  >
    <CompareCardCell {...cell} />
  </ImpressionWrapper>
);

/**
 * Tracks the press before calling onPress, so the event is recorded even if the callback leaves
 * this screen.
 */
function AddAnotherCard({ onPress }: { onPress: () => void }) {
  const add = () => {
    trackLegacyAmplitudeEvent(SWITCH_CARDS.ADD_CARD_INTERACTED);
    onPress();
  };
  return (
    <View style={styles.addMore}>
      <Link onPress={add}>{t('compareAddAnotherCard')}</Link>
    </View>
  );
}

/**
 * The choices take all the free height, which keeps the Compare button at the bottom however few
 * cards there are.
 */
const styles = StyleSheet.create({
  choices: { flex: 1, paddingHorizontal: Metrics.SPACING_MEDIUM },
  heading: {
    ...Fonts.style.titleSmall,
    marginTop: Metrics.SPACING_XL,
    marginBottom: Metrics.SPACING_SMALL,
    color: DesignTokens.colors['neutral-darkest'],
  },
  addMore: { marginVertical: Metrics.SPACING_MEDIUM },
});
