/*
 * Lists the key figures of an offer, each as a row with its label on the left and its value on the
 * right. The section gives each driver a key through withRowKeys and spreads it into a DriverRow,
 * while the tooltip type is the same for the whole list and comes from the kind of card. A row may
 * add a tooltip to the value and a line of description under it.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import type { TooltipOptions } from '@/components/overlays/useTooltip';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { pascalCase } from '@/formatters';
import { DesignTokens, Metrics } from '@/theme';
import type { PlacementDriver } from '../offers/offerShapes';
import { withRowKeys } from '../offers/withRowKeys';
import { offerCardStyles } from './offerCardStyles';

interface Props {
  drivers?: readonly PlacementDriver[] | null;
  tooltipType: TooltipOptions['type'];
}

/** The figures of an offer, one under the other. */
export const OfferCardDriversSection = ({ drivers, tooltipType }: Props) => (
  <View style={styles.section}>
    {withRowKeys(drivers).map(({ key, row }) => (
      <DriverRow key={key} {...row} tooltipType={tooltipType} />
    ))}
  </View>
);

type RowProps = PlacementDriver & Pick<Props, 'tooltipType'>;

/**
 * The wrapper names each row after its label, so rows can be told apart in automation: "Annual
 * fee" gives AnnualFeeDriverRow. The names inside the row add the label as it stands, without
 * pascalCase.
 */
const DriverRow = configureAutomationTaxonomyNode({
  extractNodeNameFromProps: ({ label }: RowProps) => `${pascalCase(label)}DriverRow`,
})(function DriverRow({ label, value, valueTooltip, description, tooltipType }: RowProps) {
  // A null value or label becomes undefined before it reaches the tooltip text. The value's node
  // name depends on whether there is a tooltip, so adding one to a driver also changes the name
  // that automation finds.
  return (
    <View style={styles.row}>
      <AppText automationNodeName={`OfferDriverLabel${label}`} style={[offerCardStyles.label, styles.label]}>
        {label}
      </AppText>
      <View style={styles.figure}>
        <TextWithInlineTooltip
          automationNodeName={`${valueTooltip ? 'OfferDriverValueAndTooltip' : 'OfferDriverValue'}${label}`}
          type={tooltipType}
          text={value ?? undefined}
          textStyle={offerCardStyles.value}
          inlineImageStyle={offerCardStyles.tooltipIcon}
          tooltipTitle={label ?? undefined}
          tooltipText={valueTooltip}
          tooltipAutoSentenceCase={false}
        />
        {!!description && (
          <AppText automationNodeName={`OfferDriverValueUnits${label}`} style={offerCardStyles.label}>
            {description}
          </AppText>
        )}
      </View>
    </View>
  );
});

/**
 * The columns take 40% and 50%, and space-between puts the remaining tenth between them: in a row
 * 300 wide, 120 for the label, 150 for the figure and 30 free. minWidth keeps the figure at 50 or
 * more in a very narrow row.
 */
const styles = StyleSheet.create({
  section: { gap: Metrics.SPACING_XS },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: Metrics.SPACING_XS,
    borderBottomWidth: Metrics.standardBorderWidth,
    borderColor: DesignTokens.colors['neutral-lighter'],
  },
  label: { width: '40%', flexShrink: 1 },
  figure: { width: '50%', minWidth: 50 },
});
