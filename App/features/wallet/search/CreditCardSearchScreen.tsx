import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { analytics } from '@/analytics';
import { createNamedLogger } from '@/boot/logging';
import { useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { tellFailure } from '@/components/toasts';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetUserCardsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { SEARCH_FORM } from '../trackCardChoice';
import type { CardOffer } from './CardOffer';
import { CardSelectionController } from './CardSelectionController';
import { CreditCardSearch } from './CreditCardSearch';
import { useCardSelection } from './useCardSelection';
import { useCardSubmission } from './useCardSubmission';

const logger = createNamedLogger('wallet/CreditCardSearchScreen');
const FORM = { form_name: SEARCH_FORM };

/** The member says which credit cards they hold. */
export function CreditCardSearchScreen() {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  const { data, previousData, loading, error, refetch } = useGetUserCardsQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST,
    notifyOnNetworkStatusChange: true,
  });
  const reportedCards = (data ?? previousData)?.userReportedCreditCards?.cards;
  const { cards, isSelected, toggle, isEmpty } = useCardSelection(reportedCards?.map(({ offer }) => offer) ?? []);

  // Nothing can be saved before these are known, so a request that failed is made again with the next choice.
  const failure = reportedCards || isEmpty ? undefined : error;
  useEffect(() => {
    if (failure) tellFailure(failure, t('errorMessageRecoverable'));
  }, [failure]);
  const toggleOffer = (offer: CardOffer) => {
    toggle(offer);
    if (!reportedCards && !loading) refetch().catch((reason) => logger.warn('the cards are still unknown', reason));
  };

  const isSubmitted = useRef(false);
  useUnmount(() => isSubmitted.current || analytics.track('form_cancelled', FORM));

  const [save, isSaving] = useCardSubmission();
  const submit = () => {
    if (!reportedCards) return;
    isSubmitted.current = true;
    save({ cards, reportedOffers: reportedCards.map(({ offer }) => offer) });
  };

  return (
    <ImpressionWrapper eventType="form_impression" payload={FORM}>
      <View style={ApplicationStyles.screen.mainContainer}>
        <AppText accessibilityRole="header" style={styles.heading}>
          {t('rewardsAnywhereHeader')}
        </AppText>
        <CreditCardSearch isSelected={isSelected} onToggleOffer={toggleOffer} disabled={isSaving} />
        {!isEmpty && !isKeyboardVisible && (
          <CardSelectionController
            cards={cards}
            removeCard={toggleOffer}
            canSubmit={!!reportedCards}
            isSaving={isSaving}
            onSubmit={submit}
          />
        )}
      </View>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...Fonts.style.title,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_XS,
    color: DesignTokens.colors['neutral-darkest'],
  },
});
