/*
 * Fetches the member's reported cards and shows one of four things: a failure message, an
 * invitation to add cards, a spinner, or the sorted list. Cards that are already known win over an
 * error or a running request, so the list stays up during both. Every state but the failure offers
 * the same addCard action.
 */
import { byName } from 'play-your-cards-right/ranking';
import { FlatList, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { AppText } from '@/components/text/AppText';
import { APOLLO_FETCH_POLICY } from '@/constants/graphql';
import { useGetUserCardsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { SimpleCardRow } from './SimpleCardRow';

const { colors } = DesignTokens;

/** Every card that the member has reported, by name. A link opens it without a way to add cards: then it has its own. */
export function AllCardsScreen({ onPressAddCard }: { onPressAddCard?: () => void }) {
  const { present } = useNavigate();
  // With notifyOnNetworkStatusChange, loading turns true again during a refetch, not just on the
  // first request.
  const { data, loading, error, refetch } = useGetUserCardsQuery({
    fetchPolicy: APOLLO_FETCH_POLICY.CACHE_FIRST,
    notifyOnNetworkStatusChange: true,
  });
  const reported = data?.userReportedCreditCards;
  const isOnItsWay = loading && !reported;
  const cards = reported?.cards ?? [];
  // The caller's handler takes precedence; without one the card search is presented from here.
  const addCard = () => (onPressAddCard ? onPressAddCard() : present(ScreenConfigs.Rewards.CreditCardSearch));

  // This check has to come before the one for no cards. After a failure the list is empty as well,
  // and the member would be told that they have no cards.
  if (error && !reported) return <LoadFailureMessage onRetry={refetch} />;
  if (cards.length === 0 && !isOnItsWay) return <NoCards onPressAddCard={addCard} />;
  // The list sorts a copy because sort works in place and the array belongs to the query result.
  // Rows still receive the unsorted cards as allCards. A card without a legacy id is keyed by its
  // offer id.
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      {isOnItsWay ? (
        <LoadingSpinner />
      ) : (
        <FlatList
          data={[...cards].sort(byName)}
          keyExtractor={({ offer }) => String(offer.details?.legacyId ?? offer.id)}
          showsVerticalScrollIndicator={false}
          keyboardDismissMode="on-drag"
          renderItem={({ item, index }) => (
            <SimpleCardRow card={item} allCards={cards} index={index} hasBorderTop={index > 0} />
          )}
        />
      )}
      <Button type={ButtonTypes.LightGreen} onPress={addCard}>
        {t('rewardsAddMoreCards')}
      </Button>
    </View>
  );
}

const NoCards = ({ onPressAddCard }: { onPressAddCard: () => void }) => (
  <View style={styles.noCards}>
    <AppText automationNodeName="NoCardsTitle" style={styles.title}>
      {t('rewardsPYCREmptyStateDetailsTitle')}
    </AppText>
    <Button onPress={onPressAddCard} style={styles.button}>
      {t('rewardsAddMoreCards')}
    </Button>
    <AppText automationNodeName="CtaSubtitle" style={styles.subtitle}>
      {t('rewardsEarnEmptyStateCtaSubtitle')}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  noCards: { ...ApplicationStyles.screen.mainContainer, justifyContent: 'center', padding: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  button: { marginHorizontal: 0 },
  subtitle: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors.green },
});
