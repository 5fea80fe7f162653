import { memo } from 'react';
import { type Insets, StyleSheet } from 'react-native';
import { ApplicationStyles, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { AppText, type AppTextProps } from '../text/AppText';
import { Touchable, type TouchableProps } from './Touchable';
import { useDebouncedPress } from './useDebouncedPress';

interface Props extends Omit<AppTextProps, 'onPress'>, Pick<TouchableProps, 'onPress'> {
  /** How far outside the text a touch still counts. It makes 44 points of the smallest print. */
  hitSlop?: Insets | number;
}

/** A text that does something when it is pressed. A second press right after the first does nothing. */
export const Link = memo(
  configureAutomationTaxonomyNode()(function Link({
    children,
    onPress,
    disabled,
    style,
    hitSlop = 14,
    accessibilityLabel,
    testID,
    automationNodeName: _node,
    ...textProps
  }: Props) {
    return (
      <Touchable
        {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}
        accessibilityLabel={accessibilityLabel}
        disabled={disabled}
        hitSlop={hitSlop}
        onPress={useDebouncedPress(onPress)}
        style={disabled && styles.disabled}
      >
        <AppText {...textProps} style={[Fonts.style.body, ApplicationStyles.link, style]}>
          {children}
        </AppText>
      </Touchable>
    );
  }),
);

const styles = StyleSheet.create({ disabled: { opacity: Metrics.disabledOpacity } });
