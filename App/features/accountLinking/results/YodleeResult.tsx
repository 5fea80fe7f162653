/*
 * Shows the outcome of a Yodlee linking as picture, title, description and one button. Texts
 * arrive translated, and the caller decides what the button does. The automation labels are fixed,
 * so each screen built on this component exposes the same three names to UI tests.
 */
import { StyleSheet } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { Button } from '@/components/buttons/Button';
import { QHImage, type QHImageProps } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { PortalResultLayout } from '../shared/PortalResultLayout';

interface Props {
  image: QHImageProps['source'];
  title: string;
  description: string;
  buttonText: string;
  onPress: () => void;
}

export function YodleeResult({ image, title, description, buttonText, onPress }: Props) {
  return (
    <PortalResultLayout
      actions={
        <Button {...getLegacyAutomationLabelProps('linkAccountResultButton')} onPress={onPress}>
          {buttonText}
        </Button>
      }
    >
      <QHImage source={image} />
      <AppText
        {...getLegacyAutomationLabelProps('linkAccountResultTitle')}
        accessibilityRole="header"
        style={styles.title}
      >
        {title}
      </AppText>
      <AppText {...getLegacyAutomationLabelProps('linkAccountResultDescription')} style={styles.description}>
        {description}
      </AppText>
    </PortalResultLayout>
  );
}

const { colors } = DesignTokens;
/**
 * The `as const` keeps `textAlign` as the literal 'center'; widened to string it would no longer
 * fit a text style. It is spread after the font in both styles, so these values win over the
 * font's own.
 */
const centered = { marginHorizontal: Metrics.SPACING_MEDIUM, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  title: { ...Fonts.style.title, ...centered, marginTop: Metrics.SPACING_XXXL, color: colors['neutral-darkest'] },
  description: {
    ...Fonts.style.bodySmall,
    ...centered,
    marginTop: Metrics.SPACING_SMALL,
    color: colors['neutral-darker'],
  },
});
