/*
 * Shows the pros and cons of an offer as two headed lists, one below the other, with a separator
 * above. Both go through the same Side component, which looks up its title, icon and colour by
 * name.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { bulletStyles } from './bulletStyles';
import { OverviewSection, SectionSeparator } from './OverviewSection';

const { colors } = DesignTokens;

/**
 * The keys do double duty: they select the entry and begin the automation names, so Pros yields
 * ProsIcon, ProsText and ProsBullets. The const assertion keeps the icon names as literals and not
 * as plain strings.
 */
const SIDES = {
  Pros: { title: t('pros'), icon: 'thumb-up', color: colors['green-light'] },
  Cons: { title: t('cons'), icon: 'thumb-down', color: colors['red-light'] },
} as const;

interface Props {
  prosBullets?: readonly string[] | null;
  consBullets?: readonly string[] | null;
}

/** Both sides of an offer, or neither. */
export function ProsAndConsSection({ prosBullets, consBullets }: Props) {
  // An offer with three pros and no cons shows nothing, not even the separator. Past this line
  // both lists are known to have bullets, as Side requires.
  if (!prosBullets?.length || !consBullets?.length) return null;
  return (
    <>
      <SectionSeparator />
      <OverviewSection automationNodeName="ProsConsSection" style={styles.section}>
        <Side name="Pros" bullets={prosBullets} />
        <Side name="Cons" bullets={consBullets} />
      </OverviewSection>
    </>
  );
}

/**
 * Draws no line or outer margin of its own; the gap between the two comes from the section's
 * style.
 */
function Side({ name, bullets }: { name: keyof typeof SIDES; bullets: readonly string[] }) {
  const { title, icon, color } = SIDES[name];
  return (
    <View>
      <View style={styles.heading}>
        <MaterialIcons automationNodeName={`${name}Icon`} name={icon} size={Metrics.images.tiny} color={color} />
        <AppText automationNodeName={`${name}Text`} accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
      </View>
      <BulletList automationNodeName={`${name}Bullets`} bullets={bullets} customStyles={bulletStyles} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Metrics.SPACING_XL },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_SMALL },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
});
