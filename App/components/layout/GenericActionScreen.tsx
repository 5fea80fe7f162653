/*
 * Lays out a picture, a heading and a body that scroll, above a primary button and an optional
 * secondary link that don't. Presses go straight to the caller's handlers, and the component keeps
 * no state. Close buttons live in the top bar outside this tree, so their presses arrive through a
 * navigation hook and are matched by id.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TopBarButtonId, useTopBarButtonPressed } from 'shell/navigation';
import { Buttons } from '@/navigation/buttons';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { Button } from '../buttons/Button';
import { Link } from '../buttons/Link';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';
import { TitleAndSubtitle } from '../text/TitleAndSubtitle';
import { SafeArea } from './SafeArea';

/**
 * A close button with another id is ignored until its id is added here. Typed as plain strings so
 * that includes accepts whatever id the event carries.
 */
const CLOSE_BUTTONS: string[] = [TopBarButtonId.SyntheticClose, Buttons.closeButton.id, Buttons.dismissModalFSM.id];

interface Props {
  iconSource?: QHImageProps['source'];
  title?: string;
  subtitle?: string;
  /** An element is drawn as it is. */
  body?: ReactNode;
  /**
   * The primary button is drawn even without this text, and is then empty.
   */
  primaryCtaText?: string;
  /**
   * Missing or empty text leaves out the link, even if onPressSecondary is given.
   */
  secondaryCtaText?: string;
  onPressPrimary?: () => void;
  onPressSecondary?: () => void;
  /** Only hears of it: closing is up to whoever put the button there. */
  onPressClose?: () => void;
  isUsedInOnboarding?: boolean;
}

/** A whole screen that asks one thing: picture, title and text, with the answers at the bottom. */
export function GenericActionScreen({
  iconSource,
  title,
  subtitle,
  body,
  primaryCtaText = '',
  secondaryCtaText,
  onPressPrimary,
  onPressSecondary,
  onPressClose,
  isUsedInOnboarding,
}: Props) {
  // Hears of top bar presses in general, so the ids have to be filtered before onPressClose runs.
  useTopBarButtonPressed(({ buttonId }) => {
    if (CLOSE_BUTTONS.includes(buttonId)) onPressClose?.();
  });

  // SafeArea applies this vertical margin only on devices without a top notch. A string body gets
  // the centred text style; other nodes must bring their own.
  return (
    <SafeArea vertical={Metrics.SPACING_MEDIUM}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {iconSource && <QHImage automationNodeName="Icon" source={iconSource} style={styles.picture} />}
        <TitleAndSubtitle
          title={title}
          subtitle={subtitle}
          isUsedInOnboarding={isUsedInOnboarding}
          containerStyle={styles.heading}
        />
        {typeof body === 'string' ? (
          <AppText automationNodeName="Body" style={styles.body}>
            {body}
          </AppText>
        ) : (
          body
        )}
      </ScrollView>
      <Button automationNodeName="PrimaryCta" onPress={() => onPressPrimary?.()}>
        {primaryCtaText}
      </Button>
      {secondaryCtaText ? (
        <Link automationNodeName="SecondaryCta" onPress={() => onPressSecondary?.()} style={styles.secondary}>
          {secondaryCtaText}
        </Link>
      ) : null}
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Metrics.SPACING_LARGE },
  picture: { alignSelf: 'center', marginBottom: Metrics.SPACING_XXXL },
  heading: { marginBottom: Metrics.SPACING_XL },
  body: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'], textAlign: 'center' },
  secondary: { marginBottom: Metrics.SPACING_XS },
});
