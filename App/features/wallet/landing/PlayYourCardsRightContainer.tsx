/*
 * Loads the member's reported cards and builds the landing according to whether there are any.
 * With cards, the category picked in the header drives the list, the best cards and the content
 * below. Without them, the header is disabled and stands above samples, with a call to action
 * under the scroll view. The category is held here because the header sets it and its siblings
 * read it. The controls for adding a card share one function, which opens the search and reports
 * the press.
 */
import type { RewardCategory } from 'play-your-cards-right/categories';
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { useScreenBecameLoadedAndVisible } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { EmptyStateCTA } from '@/components/states/EmptyStateCTA';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { DEFAULT_FEATURE_ACTIVATION_STATES } from '@/constants/featureActivation';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetUserCardsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens } from '@/theme';
import { BestCreditCardList } from '../rewards/BestCreditCardList';
import { LandingContent } from '../rewards/LandingContent';
import { EmptyStateUserCards } from './EmptyStateUserCards';
import { PlayYourCardsRightHeader } from './PlayYourCardsRightHeader';
import { PlayYourCardsRightList } from './PlayYourCardsRightList';

const { colors } = DesignTokens;
const { MAXIMIZE } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

/** Which card to use for what. Members who haven't named their cards see how it would look. */
export function PlayYourCardsRightContainer() {
  // Selected until the member picks another one, so the lists have a category to work with from
  // the first render.
  const [selectedCategory, setSelectedCategory] = useState<RewardCategory>('GROCERIES');
  const [isScrolled, setScrolled] = useState(false);
  const { present } = useNavigate();
  // Apollo answers from the cache if it holds the whole result and asks the server only if it
  // doesn't. The refetch behind handleRefresh goes to the server regardless.
  const { data, loading, error, refetch } = useGetUserCardsQuery({ fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST });
  // Kept apart from cards, whose fallback to an empty list hides whether there was an answer at
  // all. The condition for rendering below needs that difference.
  const reported = data?.userReportedCreditCards;
  const cards = reported?.cards ?? [];
  const isEnrolled = cards.length > 0;

  const { ACTIVATED, UNACTIVATED } = DEFAULT_FEATURE_ACTIVATION_STATES;
  const pageState = isEnrolled ? ACTIVATED : UNACTIVATED;
  // Until the data is there, cards is empty and pageState says UNACTIVATED even for a member who
  // has some, so the page view has to wait for the load.
  useScreenBecameLoadedAndVisible(() =>
    trackLegacyAmplitudeEvent(MAXIMIZE.REWARDS_ANYWHERE.VIEWED_PAGE, { feature: 'CLO', pageState }),
  );

  const addCard = () => {
    present(ScreenConfigs.Rewards.CreditCardSearch);
    // Counts the cards before the new one: a member's first press reports 0.
    trackLegacyAmplitudeEvent(MAXIMIZE.PYCR_ADD_CARD, { pageState, totalCards: cards.length });
  };
  // Pulling the content down past its top gives a negative offset on iOS: -20 sets false, 0 or 35
  // sets true. Without cards, the background is then white like the header, so no strip of another
  // shade shows above it. With cards it is white in either case.
  const noticeScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setScrolled(nativeEvent.contentOffset.y >= 0);

  // Reported cards are shown even if a later request fails. Without them, the content waits until
  // nothing is loading and there is no error, so a failed request is not taken for a member
  // without cards. An answer that lacks them does lead to the samples.
  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!reported || !(loading || error)} handleRefresh={refetch}>
      <PageImpression
        entityName="play_your_cards_right_container"
        eventType="pycr_page_impression"
        payload={{ additional_attributes: { pycr_enrollment_status: isEnrolled ? 'enrolled' : 'unenrolled' } }}
      >
        <VisibilityScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
          onScroll={noticeScroll}
          style={{ backgroundColor: colors[isScrolled && !isEnrolled ? 'neutral-lightest' : 'white'] }}
        >
          <PlayYourCardsRightHeader
            isDisabled={!isEnrolled}
            selectedCategory={selectedCategory}
            setCategory={setSelectedCategory}
          />
          {isEnrolled ? (
            <>
              <PlayYourCardsRightList cards={cards} selectedCategory={selectedCategory} onPressAddCard={addCard} />
              <BestCreditCardList selectedCategory={selectedCategory} />
              <LandingContent cards={cards} selectedCategory={selectedCategory} />
              <Button type={ButtonTypes.LightGreen} onPress={addCard}>
                {t('rewardsAddMoreCards')}
              </Button>
            </>
          ) : (
            <EmptyStateUserCards onPressAddCard={addCard} />
          )}
        </VisibilityScrollView>
        {!isEnrolled && (
          <EmptyStateCTA
            headerText={t('rewardsEarnEmptyStateCtaTitle')}
            buttonText={t('rewardsEarnEmptyStateCta')}
            footerText={t('rewardsEarnEmptyStateCtaSubtitle')}
            onPress={addCard}
          />
        )}
      </PageImpression>
    </LoadableScreen>
  );
}
