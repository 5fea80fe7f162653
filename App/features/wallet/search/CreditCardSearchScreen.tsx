import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { analytics } from '@/analytics';
import { useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { tellFailure } from '@/components/toasts';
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

const FORM = { form_name: SEARCH_FORM };

/** The member says which credit cards they hold. */
export function CreditCardSearchScreen() {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  const { data, previousData, loading, error, refetch } = useGetUserCardsQuery({
    // With the client's own, cached cards would count as loaded before the server has answered.
    nextFetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const reportedCards = (data ?? previousData)?.userReportedCreditCards?.cards;
  const { cards, isSelected, toggle, isEmpty } = useCardSelection(reportedCards?.map(({ offer }) => offer) ?? []);

  // What is saved replaces the server's list, so it has to build on the latest. A request that failed is made again with
  // the next choice, or when a server answers again.
  const isUpToDate = !!reportedCards && !loading && !error;
  const failure = isEmpty ? undefined : error;
  // Other failures are of requests that the app makes by itself.
  const isAwaited = useRef(true);
  useEffect(() => {
    if (failure && isAwaited.current) tellFailure(failure, t('errorMessageRecoverable'));
    if (failure || isUpToDate) isAwaited.current = false;
  }, [failure, isUpToDate]);
  const toggleOffer = (offer: CardOffer) => {
    toggle(offer);
    isAwaited.current = !isUpToDate;
    if (!isUpToDate && !loading) refetch();
  };

  const isSubmitted = useRef(false);
  useUnmount(() => isSubmitted.current || analytics.track('form_cancelled', FORM));

  const [save, isSaving] = useCardSubmission();
  const submit = () => {
    if (!isUpToDate) return;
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
            canSubmit={isUpToDate}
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
