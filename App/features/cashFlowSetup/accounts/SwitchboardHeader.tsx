/*
 * Renders a centred title and subtitle in one of two wordings, picked by a single flag. With
 * provider accounts the title is plain text with the header role. Without them it becomes a
 * heading with an inline tooltip, whose body is put together from the two small components further
 * down. Those and the styles are declared after the header but read only when it renders, so the
 * order in the module does no harm.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** Asks for a first account, or for more. */
export const SwitchboardHeader = ({ hasProviderAccounts }: { hasProviderAccounts: boolean }) => (
  <View style={styles.header}>
    {hasProviderAccounts ? (
      <AppText automationNodeName="HeaderTitle" accessibilityRole="header" style={styles.title}>
        {t('cashFlowOnboardingLinkAccountsSwitchboardHeaderTitle')}
      </AppText>
    ) : (
      <TextWithInlineTooltip
        isHeading
        type={TOOLTIP_TYPES.CASH_FLOW_FTUE_LINK_ACCOUNTS}
        text={t('cashFlowOnboardingLinkAccountsSwitchboardHeaderTitleNoAccounts')}
        textStyle={styles.title}
        tooltipTitle={t('cashFlowOnboardingLinkAccountsTooltipTitle')}
        tooltipText={<WhyLink />}
      />
    )}
    <AppText automationNodeName="HeaderSubtitle" style={[styles.text, styles.subtitle]}>
      {hasProviderAccounts
        ? t('cashFlowOnboardingLinkAccountsSwitchboardHeaderSubtitle')
        : t('cashFlowOnboardingLinkAccountsSwitchboardHeaderSubtitleNoAccounts')}
    </AppText>
  </View>
);

/**
 * Mounted only through the tooltip of the wording without accounts. The first text stands alone as
 * a lead-in, the other two are dashed reasons under it.
 */
const WhyLink = () => (
  <View style={styles.reasons}>
    <AppText automationNodeName="TooltipText1" style={styles.text}>
      {t('cashFlowOnboardingLinkAccountsTooltipText1')}
    </AppText>
    <Reason name="TooltipText2" text={t('cashFlowOnboardingLinkAccountsTooltipText2')} />
    <Reason name="TooltipText3" text={t('cashFlowOnboardingLinkAccountsTooltipText3')} />
  </View>
);

/**
 * The dash is a text of its own, so the wrapped lines of a long reason stay in their column and
 * don't run under it. Screen readers skip the dash. The name "TooltipText2" gives the nodes
 * "TooltipText2Dash" and "TooltipText2".
 */
const Reason = ({ name, text }: { name: string; text: string }) => (
  <View style={styles.reason}>
    <AppText automationNodeName={`${name}Dash`} aria-hidden style={styles.text}>
      -
    </AppText>
    <AppText automationNodeName={name} style={[styles.text, ApplicationStyles.flex1]}>
      {text}
    </AppText>
  </View>
);

/**
 * The subtitle entry adds nothing but centring and is laid over the text entry, so a change to the
 * latter reaches the subtitle and the tooltip alike.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XL,
  },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darkest'] },
  subtitle: { textAlign: 'center' },
  reasons: { gap: Metrics.SPACING_SMALL },
  reason: { flexDirection: 'row', gap: Metrics.SPACING_XS },
});
