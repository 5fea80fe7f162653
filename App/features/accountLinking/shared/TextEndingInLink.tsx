/*
 * Joins a text and a link into one inline paragraph in small type.
 */
import { StyleSheet } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { DesignTokens, Fonts } from '@/theme';

interface Props {
  text: string;
  link: string;
  /**
   * May be missing, in which case the link is still drawn but has no handler.
   */
  onPress?: () => void;
  /**
   * Centred unless told otherwise; false adds no alignment style.
   */
  isCentered?: boolean;
  linkNodeName?: string;
}

/** A small paragraph whose last words are a link. */
export function TextEndingInLink({ text, link, onPress, isCentered = true, linkNodeName }: Props) {
  // Spaces at either end of the text are trimmed, so those in a translation don't affect the gap
  // before the link.
  return (
    <TextWithInlineLink
      textStyle={styles.text}
      customStyles={isCentered && styles.centered}
      stringAndLinkArray={[
        text.trim(),
        <Link key="link" automationNodeName={linkNodeName} onPress={onPress} style={Fonts.style.bodySmall}>
          {link}
        </Link>,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
  centered: { justifyContent: 'center' },
});
