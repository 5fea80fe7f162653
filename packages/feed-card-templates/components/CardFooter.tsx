/*
 * Draws the bottom row of a card as one button, with a chevron when it can be pressed. Without a
 * label there is no row at all, while without a handler the label stays and the button is
 * disabled.
 */
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { constants, fontStyles, fontWeights } from '../styles';

const { colors } = DesignTokens;

interface Props {
  primaryCta?: string | null;
  /** Without one the button is grey and inert. */
  onPressPrimaryCta?: (() => void) | null;
  /**
   * On unless the caller turns it off.
   */
  showTopDivider?: boolean;
}

export function CardFooter({ primaryCta, onPressPrimaryCta, showTopDivider = true }: Props) {
  if (!primaryCta) return null;
  // The handler alone decides the colour, the disabled state and the chevron, so the three can't
  // disagree about whether a tap does something.
  const color = onPressPrimaryCta ? colors.blue : colors['neutral-darker'];
  return (
    <Touchable
      disabled={!onPressPrimaryCta}
      accessibilityLabel={primaryCta}
      onPress={() => onPressPrimaryCta?.()}
      style={[styles.footer, showTopDivider && ApplicationStyles.screen.borderTop]}
    >
      <Text style={[styles.label, { color }]}>{primaryCta}</Text>
      {onPressPrimaryCta && <MaterialIcons name="chevron-right" size={Metrics.icons.smaller} color={color} />}
    </Touchable>
  );
}

/**
 * The label takes all the free width, which pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: constants.ROW_HEIGHT,
    paddingLeft: constants.SPACING_LARGE,
    paddingRight: constants.SPACING_MEDIUM,
  },
  label: {
    ...fontStyles.bodyXs,
    flex: 1,
    fontWeight: fontWeights.bold,
    letterSpacing: 0.3,
    textTransform: 'uppercase',
  },
});
