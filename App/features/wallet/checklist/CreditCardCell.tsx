/*
 * Draws one account as a row with picture, name and, if it can be pressed, an arrow, and reports
 * an impression of it. Whether the account has a `_walletCard` offer decides most of the rest: the
 * picture, the weight of the name and the card ids in the event. The press handler comes from the
 * host, and goes through a debounce before it reaches the row.
 */
import { StyleSheet } from 'react-native';
import { isAndroid } from 'shell/platform';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { Ionicons } from '@/components/images/Ionicons';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { getAccountDisplayName } from '@/features/accountLinking/public/accountDisplay';
import { OfferImage } from '@/features/marketplace/public/OfferImage';
import { snakeCase } from '@/formatters/letterCase';
import { inactiveCard } from '@/Images/marketplace';
import { unlinkedWalletCard } from '@/Images/wallet';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { CardAccount } from './useIdentificationProgress';

const { colors } = DesignTokens;

interface Props {
  account: CardAccount;
  /**
   * Starts at 0 within the section. The row at 0 also draws the top border; the others rely on the
   * bottom border of the row before, so a list that starts at 1 would lack its upper line.
   */
  elementIndex: number;
  /** The name of an identified account is bold. */
  emphasizeLinkedText?: boolean;
  /**
   * Without it the row has no arrow and gets no press handler.
   */
  handleOnPress?: () => void;
  sectionIndex: number;
  sectionName: string;
}

/** A credit card account, with the picture of its card once we know it. */
export const CreditCardCell = configureAutomationTaxonomyNode({ indexPropName: 'elementIndex' })(
  function CreditCardCell({
    account,
    elementIndex,
    emphasizeLinkedText = true,
    handleOnPress,
    sectionIndex,
    sectionName,
  }: Props) {
    // Undefined until the account is identified. The event then has `has_been_identified: false`
    // and no card ids, while the institution's name still comes from the account itself.
    const product = account._walletCard?.offer;
    // `||` rather than `??`, so that an empty address falls through to the next one too. With no
    // medium picture, as with a product from the card search, `source` is used. If both are
    // missing, the row shows `unlinkedWalletCard`, even for an identified account; `inactiveCard`
    // is the placeholder only where there is an address to load.
    const picture = product?.image?.sourceMedium || product?.image?.source;
    // Called even without a handler, since hooks must run on every render; `handleOnPress &&
    // press` below then keeps the row from getting it.
    const press = useDebouncedPress(handleOnPress);

    return (
      <ImpressionWrapper
        eventType="know_my_wallet_credit_card_tile_impression"
        entityName="know_my_wallet_credit_card_tile"
        shouldFlexContainer={false}
        payload={{
          section_name: sectionName,
          section_position: sectionIndex,
          element_position: elementIndex,
          additional_attributes: {
            has_been_identified: !!product,
            institution_name: snakeCase(account.financialPortal?.marketplaceInstitution?.name ?? ''),
            marketplace_institution_id: product?.analyticsProps?.institutionId,
            marketplace_product_id: product?.analyticsProps?.productId,
            marketplace_offer_id: product?.id,
          },
        }}
      >
        <HighlightTouchable
          automationNodeName="AccountCell"
          enableAndroidEffect
          backgroundColor={colors.white}
          onPress={handleOnPress && press}
          style={[styles.row, elementIndex === 0 && ApplicationStyles.screen.borderTop]}
        >
          <OfferImage
            automationNodeName="AccountImage"
            uri={picture}
            placeholder={picture ? inactiveCard : unlinkedWalletCard}
            width={48}
            height={30}
          />
          <AppText
            automationNodeName="TitleText"
            numberOfLines={2}
            ellipsizeMode={isAndroid ? 'tail' : 'middle'}
            style={[product && emphasizeLinkedText ? Fonts.style.titleSmall : Fonts.style.body, styles.name]}
          >
            {getAccountDisplayName(account)}
          </AppText>
          {handleOnPress && (
            <Ionicons
              automationNodeName="ArrowIcon"
              name="chevron-forward"
              size={Metrics.icons.small}
              color={colors['neutral-darkest']}
            />
          )}
        </HighlightTouchable>
      </ImpressionWrapper>
    );
  },
);

const styles = StyleSheet.create({
  row: {
    ...ApplicationStyles.screen.borderBottom,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_MEDIUM,
  },
  name: { flex: 1, color: colors['neutral-darkest'] },
});
