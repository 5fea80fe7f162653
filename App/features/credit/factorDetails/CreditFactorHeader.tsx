/*
 * Draws the top of a factor screen in three separate pieces: the impact level, the figure with its
 * label and commentary, and the time of the report. Each takes just the field of the record it
 * needs and draws nothing when that field is missing, so a parent can place all three without
 * checking first.
 */
import { StyleSheet, View } from 'react-native';
import { LabelInlineToolTip } from '@/components/overlays/LabelInlineToolTip';
import { AppText } from '@/components/text/AppText';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import type { CREDIT_FACTOR_TOOLTIP_TYPES } from '@/constants/tooltips';
import { formatCreditReportUpdatedAt } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import type { CreditFactorRecord } from '../shared/factorRecords';

const { colors } = DesignTokens;

/**
 * A missing level is itself the return value, and React draws nothing for null or undefined.
 */
export const CreditFactorImpactLevel = ({ impactLevel }: Pick<CreditFactorRecord, 'impactLevel'>) =>
  impactLevel && (
    <SmallCapsText automationNodeName="ImpactLevel" style={styles.impact}>
      {t('impactLevel', { impactLevel })}
    </SmallCapsText>
  );

interface Props extends Pick<CreditFactorRecord, 'coreMetric'> {
  /**
   * The union of the constant's values, so a type added there is accepted here without an edit.
   */
  tooltipType: (typeof CREDIT_FACTOR_TOOLTIP_TYPES)[keyof typeof CREDIT_FACTOR_TOOLTIP_TYPES];
}

/** The factor's figure, what it counts, and what to make of it. */
export function CreditFactorHeader({ coreMetric, tooltipType }: Props) {
  // Has to come before the destructuring below, which would throw on null.
  if (!coreMetric) return null;
  const { displayName, label, description, commentary } = coreMetric;
  // The optional texts are tested with a ternary that ends in null, because React Native does not
  // accept a bare string, even an empty one left by &&, directly inside a View.
  return (
    <View style={styles.header}>
      <View style={styles.figure}>
        <AppText automationNodeName="DisplayName" accessibilityRole="header" style={Fonts.style.titleXl}>
          {displayName}
        </AppText>
        <View style={styles.label}>
          <AppText automationNodeName="DescriptorLabel" style={[creditStyles.note, styles.labelText]}>
            {label}
          </AppText>
          {description ? <LabelInlineToolTip type={tooltipType} tooltipText={description} /> : null}
        </View>
      </View>
      {commentary ? (
        <AppText automationNodeName="Commentary" style={creditStyles.body}>
          {commentary}
        </AppText>
      ) : null}
    </View>
  );
}

/**
 * The formatter is reached only when there is a time to format.
 */
export const CreditFactorUpdatedAt = ({ reportPulledAt }: Pick<CreditFactorRecord, 'reportPulledAt'>) =>
  reportPulledAt ? (
    <AppText automationNodeName="UpdatedAtLabel" style={[creditStyles.fine, styles.updatedAt]}>
      {t('reportUpdatedAt', { value: formatCreditReportUpdatedAt(reportPulledAt) })}
    </AppText>
  ) : null;

/**
 * A label that does not fit beside the figure wraps to the next line. There maxWidth and
 * flexShrink make a long one break within the row, leaving room for the tooltip icon.
 */
const styles = StyleSheet.create({
  impact: {
    ...Fonts.style.titleXs,
    paddingTop: Metrics.SPACING_XS,
    textAlign: 'center',
    color: colors['neutral-darker'],
  },
  header: { paddingHorizontal: Metrics.SPACING_MEDIUM, paddingTop: Metrics.SPACING_XL, gap: Metrics.SPACING_XS },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Metrics.SPACING_XS },
  label: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  labelText: { flexShrink: 1 },
  updatedAt: { padding: Metrics.SPACING_MEDIUM, paddingTop: Metrics.SPACING_XS },
});
