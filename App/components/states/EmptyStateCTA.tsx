/*
 * Draws a card with a title, a button and, if there is a text for it, a footer. The impression
 * around the card comes in through ImpressionContext, and its id is handed to the caller's
 * onPress, so that what follows the press can be tied to the card that was seen. The card keeps no
 * state: whether it is loading is up to the parent.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Button } from '../buttons/Button';
import { LockIconButton } from '../buttons/LockIconButton';
import { ListItemSeparator } from '../cells/ListItemSeparator';
import { ImpressionContext } from '../contexts';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  headerText: string;
  buttonText: string;
  /**
   * Gets undefined when no impression surrounds the card, so the handler has to cope without an
   * id.
   */
  onPress?: (impressionId: string | undefined) => void;
  useLockButton?: boolean;
  isLoading?: boolean;
  footerText?: string;
}

/** Invites the member to do what fills an empty screen. */
export const EmptyStateCTA = memo(
  configureAutomationTaxonomyNode()(function EmptyStateCTA({
    headerText,
    buttonText,
    onPress,
    useLockButton = false,
    isLoading = false,
    footerText,
  }: Props) {
    const impressionId = useContext(ImpressionContext)?.impressionId;
    // Both buttons are given the same props below, so the choice changes only which component
    // draws them.
    const CallToAction = useLockButton ? LockIconButton : Button;
    return (
      <View style={styles.card}>
        <ListItemSeparator />
        <AppText automationNodeName="Title" style={styles.header}>
          {headerText}
        </AppText>
        <CallToAction
          isLoading={isLoading}
          onPress={() => onPress?.(impressionId)}
          style={footerText ? styles.buttonOverFooter : undefined}
        >
          {buttonText}
        </CallToAction>
        {footerText ? (
          <AppText automationNodeName="Footer" style={styles.footer}>
            {footerText}
          </AppText>
        ) : null}
      </View>
    );
  }),
);

/**
 * The small margin under the button is used only with a footer, which then closes the card with
 * its own larger margin.
 */
const styles = StyleSheet.create({
  card: { ...ApplicationStyles.dropShadowNoOffset, backgroundColor: colors['green-light'] },
  header: {
    ...Fonts.style.title,
    padding: Metrics.SPACING_MEDIUM,
    paddingBottom: 0,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
  buttonOverFooter: { marginBottom: Metrics.SPACING_XS },
  footer: {
    ...Fonts.style.bodyXs,
    marginBottom: Metrics.SPACING_MEDIUM,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
});
