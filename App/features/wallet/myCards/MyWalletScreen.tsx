import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { RaisedButton } from '@/components/forms/RaisedButton';
import { LoadableScreen } from '@/components/LoadableScreen';
import { useFragmentWhere } from '@/graphql/cache';
import { type WalletCardFragmentFragment, WalletCardFragmentFragmentDoc } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, Metrics } from '@/theme';
import { useWalletCards } from '../public/useWalletCards';
import type { UserCard } from '../rewards/UserCard';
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
  const [isSplayed, setSplayed] = useState(false);

  const refresh = async () => {
    const answer = await refetch();
    dropUnlistedWalletCards(answer.data);
  };

  const openDetails = ({ offer }: WalletCardFragmentFragment) => {
    trackLegacyAmplitudeEvent(CREDIT_CARD_DETAILS);
    const filteredUserCards = data?.userReportedCreditCards?.cards ?? [];
    const card = findReportedCard(filteredUserCards, offer);
    if (card) push(withProps(CardDetails, { card, filteredUserCards }));
    else refresh().catch((error) => logger.warn('the card has no details yet', error));
  };
  const addCard = () => {
    trackLegacyAmplitudeEvent(ADD_A_CARD);
    present(CreditCardSearch);
  };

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
  const hasCards = walletCards.length > 0;
  // The list above hears of new cards a moment after the query.
  const isWalletEmpty = data?.userWalletCards?.cards.every(({ offer }) => !offer);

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
const findReportedCard = (cards: readonly UserCard[], offer: WalletCardFragmentFragment['offer']) =>
  cards.findLast((card) => card.offer.id === offer?.id) ??
  cards.findLast((card) => card.offer.details?.legacyId === offer?.legacyId);

const styles = StyleSheet.create({ content: { flex: 1, paddingTop: Metrics.SPACING_MEDIUM } });
