/*
 * Stacks the reward notes, the pros, the cons and the link to the terms, and leaves out a section
 * that has nothing to show. The raw bullets pass through getBullets first, and a null from it
 * drops the title along with the list. The address of the terms is built at the press and not
 * during render, then opened by the navigation hook.
 */
import { StyleSheet, View } from 'react-native';
import { generateTermsAndFeesLink } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getBullets } from '../offers/fallbacks';

const { colors } = DesignTokens;
const { borderTop } = ApplicationStyles.screen;

interface Props {
  rewardRateNotes?: string | null;
  prosBullets?: readonly string[] | null;
  consBullets?: readonly string[] | null;
  termsFeesLink?: string | null;
}

/** The lower part of a column. */
export function ComparisonCardDetails({ rewardRateNotes, prosBullets, consBullets, termsFeesLink }: Props) {
  const { openPage } = useNavigate();
  // The double negation matters for an empty string: a bare && would hand the string itself to
  // React Native as a child, and text may stand only inside a text component. The notes have no
  // top border, unlike the sections after them.
  return (
    <>
      {!!rewardRateNotes && (
        <View style={styles.section}>
          <AppText automationNodeName="RewardRatesNotesHeader" accessibilityRole="header" style={styles.title}>
            {t('marketCCRewardDetailsLabel')}
          </AppText>
          <AppText automationNodeName="RewardRatesNotes" style={styles.text}>
            {rewardRateNotes}
          </AppText>
        </View>
      )}
      <Bullets name="ProsBullets" title={t('pros')} bullets={getBullets(prosBullets)} />
      <Bullets name="ConsBullets" title={t('cons')} bullets={getBullets(consBullets)} />
      {!!termsFeesLink && (
        <View style={[styles.section, borderTop]}>
          <Link
            style={Fonts.style.bodyXs}
            onPress={() => openPage(generateTermsAndFeesLink(termsFeesLink), { pushToContainer: true })}
          >
            {t('termsAndFeesLegend')}
          </Link>
        </View>
      )}
    </>
  );
}

/**
 * Only null removes the section, so what counts as having no bullets is decided by getBullets. The
 * name also yields the header's automation name: ProsBullets gives ProsBulletsHeader.
 */
const Bullets = ({ name, title, bullets }: { name: string; title: string; bullets: string[] | null }) =>
  bullets && (
    <View style={[styles.section, borderTop]}>
      <AppText automationNodeName={`${name}Header`} accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <BulletList automationNodeName={name} bullets={bullets} size={4} customStyles={narrowList} />
    </View>
  );

const styles = StyleSheet.create({
  section: { gap: Metrics.SPACING_XS, padding: Metrics.SPACING_SMALL },
  title: { ...Fonts.style.titleXs, color: colors['neutral-darker'] },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darkest'] },
});

/**
 * Handed to BulletList as overrides for its parts. The section's own padding already makes the
 * space below, hence no bottom margin on the container.
 */
const narrowList = StyleSheet.create({
  container: { marginBottom: 0 },
  bulletIcon: { marginTop: 7, marginEnd: Metrics.SPACING_XS },
  bullet: Fonts.style.bodyXs,
});
