/*
 * Draws a picture and a sentence that ends in a link. The whole sentence is the touch target, not
 * the blue words alone.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { secure } from '@/Images/tuActivation';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { Metrics } from '@/theme';
import { getLegacyAutomationLabelProps } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { QHImage } from '../images/QHImage';
import { Legal } from './Legal';

interface Props {
  /** Stands before the link. */
  text: string;
  containerStyles?: StyleProp<ViewStyle>;
  /** Comes before the page opens. */
  onPress?: () => void;
}

/**
 * Builds the automation labels from one stem: without arguments for the row, with `image` or
 * `text` for what stands in it.
 */
const label = (...parts: string[]) => getLegacyAutomationLabelProps('securityFooter', ...parts);

/** Under a field for something secret: says that it is safe with us, and leads to the page that says how. */
export const SecurityFooter = memo(function SecurityFooter({ text, containerStyles, onPress }: Props) {
  const { openPage } = useNavigate();
  // `onPress` isn't awaited, so work it has started may still run when the page opens. If it
  // throws, the page doesn't open.
  const open = () => {
    onPress?.();
    openPage(ExternalLinks.SECURITY_URL);
  };

  // One `Legal` inside the other makes a single paragraph that wraps as a whole. The space before
  // the link exists only because both stand on one JSX line.
  return (
    <View {...label()} style={[styles.row, containerStyles]}>
      <QHImage {...label('image')} source={secure} style={styles.lock} />
      <Touchable {...label('text')} accessibilityRole="link" style={styles.text} onPress={open}>
        <Legal color="neutral-darker">
          {text} <Legal color="blue">{t('encryptionSecuredLink')}</Legal>
        </Legal>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, margin: Metrics.SPACING_MEDIUM },
  lock: { width: Metrics.icons.small, height: Metrics.icons.small },
  text: { flex: 1 },
});
