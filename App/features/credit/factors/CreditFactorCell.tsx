/*
 * Draws a factor as a pressable row and reports both its appearance and its press. The sentiment
 * of the priority section chooses the edge colour, the text colour and whether a warning icon
 * appears, while the visible words come from config. The metric and the number of tradelines are
 * not drawn and serve the two events alone. Tracking metadata goes into both, whole for a press
 * but as a fixed, renamed selection for an impression.
 */
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { Ionicons } from '@/components/images/Ionicons';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { pascalCase, snakeCase } from '@/formatters/letterCase';
import { errorOutline } from '@/Images/credit';
import { t } from '@/i18n';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import type { CoreMetric, PrioritySection, TrackingMetadata } from '../shared/factorRecords';
import type { getCreditFactorsConfig } from './getCreditFactorsConfig';

export const CREDIT_FACTOR_SENTIMENTS = {
  NEGATIVE: 'NEGATIVE',
  POSITIVE: 'POSITIVE',
} as const;

const { colors } = DesignTokens;

/** The theme's yellows are too pale for text. */
const AMBER_TEXT = '#8F5B00';

/**
 * Also used for a sentiment the table below does not know. The edge is transparent, not absent, so
 * the content of all rows starts at the same distance.
 */
const NEUTRAL_LOOK = { border: colors.transparent, text: colors['neutral-darker'] };
/**
 * Partial makes a lookup possibly undefined, so the type checker insists on a fallback.
 */
const LOOKS: Partial<Record<string, { border: string; text: string }>> = {
  [CREDIT_FACTOR_SENTIMENTS.POSITIVE]: { border: colors['green-lighter'], text: colors.green },
  [CREDIT_FACTOR_SENTIMENTS.NEGATIVE]: { border: colors.yellow, text: AMBER_TEXT },
};

/**
 * The metadata each factor sends with its impression. The Record type demands an entry for every
 * factor key, so one with nothing to send, like balances, needs an empty list.
 */
const REPORTED_METADATA: Record<CreditFactorKey, (keyof TrackingMetadata)[]> = {
  payment_history: ['highlightStatus', 'paymentDerogatoryType', 'paymentStatusChange'],
  credit_utilization: ['highlightStatus', 'utilizationCurrentBucket', 'utilizationDirectionChange'],
  age_and_mix_of_accounts: ['highlightStatus', 'accountStatusChange'],
  recent_inquiries: ['highlightStatus', 'inquiryStatusChange'],
  balances: [],
};

/**
 * The listed names are sent even without metadata, their values then starting from an empty
 * string. For recent_inquiries the keys are highlight_status and inquiry_status_change; anything
 * else in the metadata is left out.
 */
const createImpressionPayload = (creditFactor: CreditFactorKey, metadata?: TrackingMetadata | null) =>
  Object.fromEntries(
    REPORTED_METADATA[creditFactor].map((name) => [snakeCase(name), snakeCase(metadata?.[name] ?? '')]),
  );

interface Props {
  creditFactor: CreditFactorKey;
  /**
   * Derived from the function's return type, so the two cannot drift apart.
   */
  config: ReturnType<typeof getCreditFactorsConfig>;
  coreMetric: CoreMetric;
  prioritySection?: PrioritySection | null;
  numTradelines: number;
  /** From 1. */
  index: number;
  onPress: () => void;
}

/** A factor with its figure, in the colour of how it stands. */
export const CreditFactorCell = configureAutomationTaxonomyNode({
  // For payment_history this gives PaymentHistoryCreditFactorCell.
  extractNodeNameFromProps: ({ creditFactor }: Props) => `${pascalCase(creditFactor)}CreditFactorCell`,
})(function CreditFactorCell({
  creditFactor,
  config,
  coreMetric,
  prioritySection,
  numTradelines,
  index,
  onPress,
}: Props) {
  // The empty object stands in for a null or missing section, which could not be destructured.
  const { sentiment, trackingMetadata } = prioritySection ?? {};
  const look = LOOKS[sentiment ?? ''] ?? NEUTRAL_LOOK;

  // The caller's handler runs first, so a press whose handler throws is not reported.
  const open = () => {
    onPress();
    // The metadata is spread last and would override a field of the same name above it; when
    // undefined it adds nothing.
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.DASH.VIEW_FACTOR, {
      ...getFactorTrackingData(creditFactor),
      keyNumber: coreMetric.value,
      secondaryKeyNumber: coreMetric.secondaryValue,
      numTradelines,
      ...trackingMetadata,
    });
  };

  // The impression takes its position from index, which counts from 1, and the reported metadata
  // sits beside the metric under additional_attributes.
  return (
    <ImpressionWrapper
      eventType="credit_factor_overview_impression"
      entityName="credit_factor_overview_row"
      shouldFlexContainer={false}
      payload={{
        section_name: 'credit_factor_overview',
        section_position: 2,
        element_position: index,
        additional_attributes: {
          num_tradelines: numTradelines,
          credit_factor: creditFactor,
          key_value: coreMetric.value,
          secondary_key_value: coreMetric.secondaryValue,
          ...createImpressionPayload(creditFactor, trackingMetadata),
        },
      }}
    >
      <View style={styles.card}>
        <HighlightTouchable enableAndroidEffect onPress={open} style={[styles.row, { borderLeftColor: look.border }]}>
          <AppText automationNodeName="CreditFactor" style={[styles.text, styles.name]}>
            {config.displayName}
          </AppText>
          {sentiment === CREDIT_FACTOR_SENTIMENTS.NEGATIVE && (
            <QHImage
              accessibilityLabel={t('creditFactorWarning')}
              source={errorOutline}
              tintColor={colors['yellow-dark']}
              style={styles.warning}
            />
          )}
          <AppText automationNodeName="CreditFactorSummary" style={[styles.text, styles.figure, { color: look.text }]}>
            {config.ctaName}
          </AppText>
          <Ionicons
            automationNodeName="ArrowIcon"
            name="chevron-forward"
            size={Metrics.icons.small}
            color={colors['neutral-light']}
          />
        </HighlightTouchable>
      </View>
    </ImpressionWrapper>
  );
});

/**
 * The automatic start margin pushes the figure and the arrow to the far end, and the name gives
 * way when space is short. The row repeats the card's radius so that its coloured edge follows the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.screen.border,
    ...ApplicationStyles.dropShadow,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_SMALL,
    borderRadius: Metrics.standardBorderRadius,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_XXS,
    minHeight: Metrics.components.cell.standardHeight,
    paddingStart: Metrics.SPACING_SMALL,
    paddingEnd: Metrics.SPACING_XS,
    borderLeftWidth: 4,
    borderRadius: Metrics.standardBorderRadius,
  },
  text: { ...Fonts.style.bodySmall, fontWeight: Fonts.weight.medium },
  name: { flexShrink: 1, color: colors['neutral-darkest'] },
  figure: { marginStart: 'auto', textAlign: 'right' },
  warning: { width: Metrics.icons.tiny, height: Metrics.icons.tiny },
});
