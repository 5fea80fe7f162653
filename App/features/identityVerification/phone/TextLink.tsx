/*
 * Renders a line of text that ends in a coloured link, both inside one Touchable, so the row
 * disables and fades as a whole.
 */
import { StyleSheet } from 'react-native';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';

interface Props {
  text: string;
  linkText: string;
  onPress: () => void;
  disabled?: boolean;
  /**
   * Like testID, this lands in ownProps and reaches the Touchable through
   * getLegacyAutomationLabelPropsFromOwnProps.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** A question and the link that answers it. The whole row takes the press. */
export const TextLink = configureAutomationTaxonomyNode()(function TextLink({
  text,
  linkText,
  onPress,
  disabled,
  ...ownProps
}: Props) {
  return (
    <Touchable
      {...getLegacyAutomationLabelPropsFromOwnProps(ownProps)}
      disabled={disabled}
      style={[styles.row, disabled && styles.disabled]}
      onPress={() => onPress()}
    >
      <AppText style={styles.text}>
        {text} <AppText style={styles.link}>{linkText}</AppText>
      </AppText>
    </Touchable>
  );
});

/**
 * Has to stay above styles, which reads it while the module loads. The component can stand higher
 * up because it reads styles only when it renders.
 */
const { colors } = DesignTokens;

const styles = StyleSheet.create({
  row: { padding: Metrics.SPACING_MEDIUM },
  disabled: { opacity: Metrics.disabledOpacity },
  text: { ...Fonts.style.body, textAlign: 'center', color: colors['neutral-darkest'] },
  link: { color: colors.blue },
});
