/*
 * Draws a section's title and, where there is one, a smaller line below it. The title has the
 * header role, so screen readers can announce it as a heading and jump to it. The automation
 * wrapper names the node "Header" unless told otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

interface Props {
  text: string;
  subtext?: string;
}

export const CreditScoreSectionHeader = configureAutomationTaxonomyNode({ defaultNodeName: 'Header' })(
  function CreditScoreSectionHeader({ text, subtext }: Props) {
    // A missing or empty subtext adds no element at all, so the gap of the header style leaves no
    // blank space under the title.
    return (
      <View style={styles.header}>
        <AppText automationNodeName="Text" accessibilityRole="header" style={creditStyles.title}>
          {text}
        </AppText>
        {subtext ? (
          <AppText automationNodeName="Subtext" style={creditStyles.small}>
            {subtext}
          </AppText>
        ) : null}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  header: { padding: Metrics.SPACING_MEDIUM, paddingTop: Metrics.SPACING_XL, gap: Metrics.SPACING_XXS },
});
