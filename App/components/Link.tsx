import { memo } from 'react';
import type { Insets } from 'react-native';
import { AppText, type AppTextProps } from './AppText';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from './automation';
import { Touchable, type TouchableProps } from './Touchable';
import { ApplicationStyles, Fonts, Metrics } from './theme';
import { useDebouncedPress } from './useDebouncedPress';

interface Props extends Omit<AppTextProps, 'onPress'>, Pick<TouchableProps, 'onPress'> {
  /** How far outside the text a touch still counts. */
  hitSlop?: Insets;
}

/** A text that does something when it is pressed. A second press right after the first does nothing. */
export const Link = memo(
  configureAutomationTaxonomyNode()(function Link({
    children,
    onPress,
    disabled,
    style,
    hitSlop = Metrics.defaultHitSlop,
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
      >
        <AppText {...textProps} style={[Fonts.style.body, ApplicationStyles.link, style]}>
          {children}
        </AppText>
      </Touchable>
    );
  }),
);
