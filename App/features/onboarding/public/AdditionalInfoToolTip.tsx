/*
 * Draws a tooltip whose link and title are the same translated question, with three translated
 * paragraphs inside.
 */
import { StyleSheet } from 'react-native';
import { ToolTip } from '@/components/overlays/ToolTip';
import { AppText } from '@/components/text/AppText';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/**
 * Translation keys in reading order, used as React keys too, so none may appear twice. The const
 * assertion keeps their literal types, where a plain array would widen them to string.
 */
const PARAGRAPHS = [
  'whyAreWeAskingToolTipMessage0',
  'whyAreWeAskingToolTipMessage1',
  'whyAreWeAskingToolTipMessage2',
] as const;

/** Explains why we ask for a member's data. */
export const AdditionalInfoToolTip = () => (
  <ToolTip
    type={TOOLTIP_TYPES.ONBOARDING_WHY_ARE_WE_ASKING}
    title={t('whyAreWeAsking')}
    linkText={t('whyAreWeAsking')}
    linkTextStyle={Fonts.style.body}
    style={styles.link}
  >
    {PARAGRAPHS.map((key) => (
      <AppText key={key} style={styles.paragraph}>
        {t(key)}
      </AppText>
    ))}
  </ToolTip>
);

const styles = StyleSheet.create({
  link: { alignItems: 'center', paddingEnd: 0, backgroundColor: DesignTokens.colors.transparent },
  paragraph: {
    ...Fonts.style.body,
    marginBottom: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darker'],
  },
});
