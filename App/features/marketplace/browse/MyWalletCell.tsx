/*
 * Draws a tappable tile that opens the wallet screen and shows how many matching cards the Apollo
 * cache holds. The count comes from cached card fragments, not from a query made here, so it
 * depends on other code having loaded the cards. The same number goes into the impression payload.
 */
import { StyleSheet } from 'react-native';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { FlexSpacer } from '@/components/layout/FlexSpacer';
import { AppText } from '@/components/text/AppText';
import { useFragmentWhere } from '@/graphql/cache';
import { WalletCardFragmentFragmentDoc } from '@/graphql/generated/operations';
import { walletWithCards } from '@/Images/marketplace';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { useNavigate } from '@/navigation/useNavigate';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** Leads to the member's own cards, and counts those of which we know the product. */
export function MyWalletCell() {
  // Only fragments whose _hasOffer is true are counted. As long as there is no data, the count is
  // 0.
  const count = useFragmentWhere(WalletCardFragmentFragmentDoc, { _hasOffer: true }).data?.length ?? 0;
  const { push } = useNavigate();
  // Debounced, so that a quick double tap doesn't push the wallet screen twice.
  const open = useDebouncedPress(() => push(ScreenConfigs.MyWallet.Wallet));

  // The impression reports a count of 0 too, but the tile then hides the number. The comparison
  // with 0 matters: a bare "count &&" would evaluate to 0, and React Native fails on a number
  // rendered outside a text element.
  return (
    <ImpressionWrapper
      eventType="my_cards_impression"
      entityName="my_cards_tile"
      payload={{
        section_position: 0,
        element_position: 0,
        section_name: 'my_cards',
        additional_attributes: { cards_in_wallet: count },
      }}
    >
      <HighlightTouchable
        enableAndroidEffect
        backgroundColor={colors['neutral-lightest']}
        style={styles.cell}
        onPress={open}
      >
        <QHImage source={walletWithCards} />
        <AppText style={styles.title}>{t('myWalletCellTitle')}</AppText>
        <FlexSpacer />
        {count > 0 && <AppText style={styles.count}>{count}</AppText>}
        <MaterialIcons name="chevron-right" size={Metrics.icons.small} color={colors['neutral-darker']} />
      </HighlightTouchable>
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_XS,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_XS,
    paddingVertical: Metrics.SPACING_XS,
    paddingHorizontal: Metrics.SPACING_SMALL,
    borderRadius: Metrics.largeBorderRadius,
  },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  count: { ...Fonts.style.body, color: colors['neutral-darker'] },
});
