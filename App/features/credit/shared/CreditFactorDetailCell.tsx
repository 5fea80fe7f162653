/*
 * Draws one row of a factor's details, a title and its value, with the no-data text where the
 * value is missing. The automation wrapper names the row after its title, so 'Credit limit' gives
 * 'CreditLimitCell', and memo around it skips renders with unchanged props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters/letterCase';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { creditStyles } from './creditStyles';

const { colors } = DesignTokens;

interface Props {
  title: string;
  detail?: string | null;
  hasDisabledStyle?: boolean;
}

/** A name at the left and its value at the right. */
export const CreditFactorDetailCell = memo(
  configureAutomationTaxonomyNode({ extractNodeNameFromProps: ({ title }: Props) => `${pascalCase(title)}Cell` })(
    function CreditFactorDetailCell({ title, detail, hasDisabledStyle = false }: Props) {
      // Title and value share this style and so get equal widths, with the narrow gap between
      // them. The disabled colour comes last because it has to override the colour in the body
      // style. An empty detail counts as missing, but '0' is shown.
      const style = [creditStyles.body, ApplicationStyles.flex1, hasDisabledStyle && styles.disabled];
      return (
        <View style={styles.row}>
          <AppText automationNodeName="Title" style={style}>
            {title}
          </AppText>
          <View style={styles.gap} />
          <AppText automationNodeName="Value" style={[style, styles.value]}>
            {detail || t('noDataIndicator')}
          </AppText>
        </View>
      );
    },
  ),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_SMALL },
  gap: { flex: 0.2 },
  value: { textAlign: 'right' },
  disabled: { color: colors['neutral-darker'] },
});
