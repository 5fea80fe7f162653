/*
 * Draws the tooltip beside a transaction's account, with a text that ends in a link to the support
 * message centre. The link's handler is wrapped so that the press event is not passed on to
 * `openMessageCenter`.
 */
import { StyleSheet } from 'react-native';
import { QHSupport } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import { ToolTip } from '@/components/overlays/ToolTip';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { DesignTokens, Fonts } from '@/theme';

/**
 * Used both for the tooltip itself and in its impression event, so the two cannot name different
 * types.
 */
const TYPE = TOOLTIP_TYPES.TRANSACTION_DETAILS_ACCOUNT;
/**
 * Kept outside the component, so each render passes the same object.
 */
const IMPRESSION = {
  eventType: 'tooltip_impression',
  entityName: 'edit_transaction_account_info',
  payload: { additional_attributes: { tooltip_type: TYPE } },
};

/** The account is the one thing of a transaction that only support can change. */
export const AccountToolTip = () => (
  <ToolTip
    type={TYPE}
    title={t('transactionDetailsBodyAccountTooltipTitle')}
    impressionProps={IMPRESSION}
    iconStyle={styles.icon}
  >
    <TextWithInlineLink
      textStyle={styles.text}
      stringAndLinkArray={[
        t('transactionDetailsBodyAccountTooltipText1'),
        <Link
          key="support"
          automationNodeName="ContactUsLink"
          style={Fonts.style.bodySmall}
          onPress={() => QHSupport.openMessageCenter()}
        >
          {t('transactionDetailsBodyAccountTooltipText2')}
        </Link>,
      ]}
    />
  </ToolTip>
);

/**
 * The colour comes after the spread so that it overrides any colour set in `bodySmall`.
 */
const styles = StyleSheet.create({
  icon: { tintColor: DesignTokens.colors['neutral-darker'] },
  text: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
});
