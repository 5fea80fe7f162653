/*
 * Draws the centred top part shared by the details and the edit form. What appears depends on the
 * optional props: the details pass an amount and a merchant handler, whereas the edit form passes
 * neither and so gets an icon, a plain name and a description. It holds no state and follows the
 * transaction it is given.
 */
import { getTransactionName, isManualTransaction, isTransactionIgnored } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getColorForTransactionAmount } from '../list/getColorForTransactionAmount';
import { getTransactionIcon } from '../public/findCategoryVisuals';
import { CategoryIcon } from './CategoryIcon';

const { colors } = DesignTokens;

interface Props {
  transaction: YodleeTransaction;
  /**
   * Without it the amount line is dropped, not left blank.
   */
  displayAmount?: string;
  isInactive?: boolean;
  /** Makes the merchant a link. */
  onPressMerchant?: (merchantName: string) => void;
}

/** Icon, amount, merchant and the bank's own words for a transaction. */
export function TransactionDetailsHeader({ transaction, displayAmount, isInactive, onPressMerchant }: Props) {
  // The raw merchant name serves the link only; the plain text asks getTransactionName instead.
  const { category, description, canonical_merchant_name: merchantName } = transaction;
  // The icon depends on the ignored tag as well as the category, so hiding a transaction reaches
  // it through the transaction prop. A link needs both a merchant name and a handler, since the
  // handler must receive a name. For a manual transaction a non-empty description is replaced by a
  // fixed translated text; an empty one shows nothing.
  return (
    <View style={styles.header}>
      <CategoryIcon icon={getTransactionIcon(category, isTransactionIgnored(transaction))} isInactive={isInactive} />
      <View style={styles.texts}>
        {displayAmount ? (
          <AppText
            automationNodeName="TransactionDetailsAmount"
            style={[Fonts.style.title, { color: getColorForTransactionAmount(transaction) }]}
          >
            {displayAmount}
          </AppText>
        ) : null}
        {merchantName && onPressMerchant ? (
          <Link onPress={() => onPressMerchant(merchantName)}>{merchantName}</Link>
        ) : (
          <AppText automationNodeName="TransactionDetailsMerchantName" style={styles.merchant}>
            {getTransactionName(transaction)}
          </AppText>
        )}
        {description ? (
          <AppText automationNodeName="TransactionDetailsDescription" numberOfLines={1} style={styles.description}>
            {isManualTransaction(transaction) ? t('manualTransactionDescription') : description}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The texts stretch over the full width so that the description's maxWidth has something to
 * measure against and a long line is cut off inside the screen.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Metrics.SPACING_SMALL, padding: Metrics.SPACING_MEDIUM },
  texts: { alignSelf: 'stretch', alignItems: 'center', gap: Metrics.SPACING_XXS, marginBottom: Metrics.SPACING_XS },
  merchant: { ...Fonts.style.body, textAlign: 'center', color: colors['neutral-darkest'] },
  description: { ...Fonts.style.bodyXs, maxWidth: '100%', color: colors['neutral-darker'] },
});
