/*
 * Shows the wallet's cards as a stack that can be splayed, and opens a card's details on a press.
 * The cards drawn come from cache fragments, while the query supplies loading state, the reported
 * cards that hold the details, and the refetch. A press looks for details in the data at hand,
 * then refreshes once if there are none. Because that wait can be long, awaitedPress decides
 * whether its outcome still matters. The splay state lives in the list, which is driven through
 * the controller and reports back through onSplayChange.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig, useShownScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { RaisedButton } from '@/components/forms/RaisedButton';
import { LoadableScreen } from '@/components/LoadableScreen';
import { tellFailure } from '@/components/toasts';
import { useFragmentWhere } from '@/graphql/cache';
import {
  type GetMyWalletCardsQuery,
  type WalletCardFragmentFragment,
  WalletCardFragmentFragmentDoc,
} from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, Metrics } from '@/theme';
import { useWalletCards } from '../public/useWalletCards';
import { dropUnlistedWalletCards } from '../walletCache';
import { MyWalletEmptyState } from './MyWalletEmptyState';
import { SplayedList, type SplayedListController } from './SplayedList';
import { WalletCard, walletCardHeight } from './WalletCard';

const logger = createNamedLogger('wallet/MyWalletScreen');
const { ADD_A_CARD, CREDIT_CARD_DETAILS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.KNOW_MY_WALLET;
const { CardDetails, CreditCardSearch } = ScreenConfigs.Rewards;

/** Every card of the member's wallet of which we know the product. */
export function MyWalletScreen() {
  const { push, present } = useNavigate();
  const { data, loading, refetch, areKnown } = useWalletCards();
  const walletCards = useFragmentWhere(WalletCardFragmentFragmentDoc, { _hasOffer: true }).data ?? [];
  const controller = useRef<SplayedListController>(null);
  // A copy of the list's own state, kept for choosing the button in the top bar. Setting it here
  // would not move the cards.
  const [isSplayed, setSplayed] = useState(false);
  const { isTopmostScreen } = useShownScreen();
  /** The last press on a card, unless the member has gone elsewhere since. */
  const awaitedPress = useRef<object>(undefined);
  useEffect(() => {
    if (!isTopmostScreen) return;
    // Runs when another screen covers this one or it unmounts. Details that arrive afterwards are
    // then neither pushed nor reported as a failure.
    return () => {
      awaitedPress.current = undefined;
    };
  }, [isTopmostScreen]);

  // Serves both pull-to-refresh and openDetails. Cards that the fresh answer no longer lists are
  // dropped from the cache, since the list above reads from there and not from the answer.
  const refresh = async () => {
    const answer = await refetch();
    dropUnlistedWalletCards(answer.data);
    return answer.data;
  };

  const openDetails = async ({ offer }: WalletCardFragmentFragment) => {
    trackLegacyAmplitudeEvent(CREDIT_CARD_DETAILS);
    // A fresh object serves as the identity of this press. If card A is pressed and then card B
    // while A still waits, A finds B's object in the ref and opens nothing.
    const press = {};
    awaitedPress.current = press;
    try {
      // The cards may stand here from the cache while their details are still on their way.
      const details = findDetails(data, offer) ?? findDetails(await refresh(), offer);
      // Thrown so that missing details take the same path as a failed refetch: the log and the
      // message below.
      if (!details) throw new Error('The server does not know them');
      if (awaitedPress.current === press) push(withProps(CardDetails, details));
    } catch (error) {
      // The log records every failure, but the member hears of it only while this press is still
      // the awaited one.
      logger.warn('there are no details of the card', error);
      if (awaitedPress.current === press) tellFailure(error, t('errorMessageRecoverable'));
    }
  };
  const addCard = () => {
    trackLegacyAmplitudeEvent(ADD_A_CARD);
    present(CreditCardSearch);
  };

  // The two buttons differ in id and analytics as well as in title, so opening and closing are
  // counted apart.
  const splayButton = isSplayed
    ? {
        id: 'collapse',
        title: t('myWalletCollapseButton'),
        onPress: () => controller.current?.collapse(),
        analytics: { entityName: 'close_my_wallet', interactedPayload: { action: 'select' } },
      }
    : {
        id: 'expand',
        title: t('myWalletExpandButton'),
        onPress: () => controller.current?.splay(),
        analytics: { entityName: 'expand_my_wallet', interactedPayload: { action: 'select' } },
      };
  // For a moment both this and isWalletEmpty can be false, when the answer has a card that the
  // cache list lacks. Neither the stack nor the empty picture is drawn then.
  const hasCards = walletCards.length > 0;
  // The list above hears of new cards a moment after the query.
  const isWalletEmpty = data?.userWalletCards?.cards.every(({ offer }) => !offer);

  // The splay button needs two cards, as a single one looks the same either way. With three cards
  // of height h the list is h + 120 tall when collapsed and 3h + 72 when splayed.
  return (
    <>
      <ScreenConfig
        topBar={{ title: t('myWalletScreenTitle'), rightButton: walletCards.length > 1 ? splayButton : undefined }}
      />
      <LoadableScreen isLoading={loading} shouldRenderContent={areKnown || hasCards} handleRefresh={refresh}>
        <PageImpression entityName="my_cards" payload={{ display_mode: 'standard' }}>
          <View style={ApplicationStyles.screen.mainContainer}>
            <View style={styles.content}>
              {hasCards ? (
                <SplayedList
                  data={walletCards}
                  itemHeight={walletCardHeight}
                  splayedItemSpacing={36}
                  collapsedItemSpacing={60}
                  controller={controller}
                  onSplayChange={setSplayed}
                  keyExtractor={({ id }) => id}
                  renderItem={(card, position) => (
                    <WalletCard card={card} position={position} onPress={() => openDetails(card)} />
                  )}
                />
              ) : (
                isWalletEmpty && <MyWalletEmptyState />
              )}
            </View>
            <RaisedButton onPress={addCard}>
              {t(hasCards ? 'myWalletAddACardCta' : 'myWalletEmptyAddACardCta')}
            </RaisedButton>
          </View>
        </PageImpression>
      </LoadableScreen>
    </>
  );
}

/** Wallet and reported cards name their products in two ways, of which a server may use only one. */
const findDetails = (answer: GetMyWalletCardsQuery | undefined, offer: WalletCardFragmentFragment['offer']) => {
  const filteredUserCards = answer?.userReportedCreditCards?.cards ?? [];
  // A match by id anywhere in the list beats one by legacy id. Among several matches the last one
  // wins.
  const card =
    filteredUserCards.findLast((reported) => reported.offer.id === offer?.id) ??
    filteredUserCards.findLast((reported) => reported.offer.details?.legacyId === offer?.legacyId);
  // Gives undefined when nothing matches, which is what makes openDetails refresh. The keys are
  // the prop names of the details screen.
  return card && { card, filteredUserCards };
};

const styles = StyleSheet.create({ content: { flex: 1, paddingTop: Metrics.SPACING_MEDIUM } });
