/*
 * Draws the top of an account's details: the logo, the name, and a line with type and condition
 * that carries a tooltip. Below that block stands who reported the account and on which day.
 * Everything comes from the tradeline passed in, and the logo is chosen by the same helper that
 * serves the small icon of the lists.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { CREDIT_FACTOR_TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import type { CreditFactorTradeline } from '@/store/facts/creditFacts';
import { ApplicationStyles, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { formatDay } from '../shared/formatDay';
import { getCreditorLogo } from '../tradelines/CreditorIcon';
import { getTradelineAccountTypeDisplayName } from '../tradelines/describeTradeline';

/**
 * The logo helper is called without the open state, so an account without a logo gets the ordinary
 * generic bank here even when it is closed. Type and condition are joined after empty ones are
 * dropped: a type X with condition Y reads "X, Y", and without a condition just "X", with no comma
 * left hanging.
 */
export const TradelineDetailsHeader = ({ tradeline }: { tradeline: CreditFactorTradeline }) => (
  <>
    <View style={styles.header}>
      <QHImage
        automationNodeName="TradelineLogo"
        source={getCreditorLogo(tradeline.creditor_logo)}
        resizeMode="contain"
        style={styles.logo}
      />
      <AppText
        automationNodeName="TradelineName"
        accessibilityRole="header"
        style={[creditStyles.title, creditStyles.centered]}
      >
        {tradeline.tradeline_display_name}
      </AppText>
      <TextWithInlineTooltip
        type={CREDIT_FACTOR_TOOLTIP_TYPES.TRADELINE}
        textStyle={creditStyles.note}
        tooltipText={t('creditTradelineTooltip')}
        text={[getTradelineAccountTypeDisplayName(tradeline), tradeline.account_condition].filter(Boolean).join(', ')}
      />
    </View>
    <AppText automationNodeName="ReportedAtLabel" style={[creditStyles.fine, creditStyles.centered, styles.reportedAt]}>
      {t('creditTradelineReportedAt', {
        creditorName: tradeline.creditor_display_name,
        date: formatDay(tradeline.date_reported_at),
      })}
    </AppText>
  </>
);

const styles = StyleSheet.create({
  header: {
    ...ApplicationStyles.screen.borderBottom,
    alignItems: 'center',
    gap: Metrics.SPACING_XS,
    padding: Metrics.SPACING_MEDIUM,
  },
  logo: { width: Metrics.icons.large, height: Metrics.icons.large },
  reportedAt: { paddingTop: Metrics.SPACING_XS, paddingHorizontal: Metrics.SPACING_MEDIUM },
});
