/*
 * Draws the title above a section of the home tab, with an advertiser disclosure over it where the
 * section asks for one.
 */
import { StyleSheet, View } from 'react-native';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { pascalCase } from '@/formatters';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/** Between two sections of the home tab. */
export const SECTION_GAP = 44;

/**
 * The automation name is derived from the displayed title, so a changed wording or translation
 * changes it, too. With a disclosure the later style in the array wins, and the bottom margin goes
 * from SPACING_MEDIUM to SPACING_XS.
 */
export const SectionHeader = ({ title, hasDisclosure }: { title: string; hasDisclosure?: boolean }) => (
  <View style={[styles.header, hasDisclosure && styles.withDisclosure]}>
    {hasDisclosure && <AdvertiserDisclosureWithImpression style={styles.disclosure} />}
    <AppText accessibilityRole="header" automationNodeName={`${pascalCase(title)}SectionHeader`} style={styles.title}>
      {title}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  header: { margin: Metrics.SPACING_MEDIUM, marginTop: SECTION_GAP },
  // The cards below bring a margin of their own.
  withDisclosure: { marginBottom: Metrics.SPACING_XS },
  disclosure: { alignSelf: 'flex-start', marginBottom: Metrics.SPACING_XXS },
  title: { ...Fonts.style.title, color: DesignTokens.colors['neutral-darkest'] },
});
