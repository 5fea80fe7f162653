/*
 * Fills a screen with a message: picture, title, description and link in the middle, then a button
 * and a way to contact support. A press on the button runs the caller's handler through
 * useBusyPress, whose busy flag comes back as the button's loading state. A caller that needs
 * another kind of button passes renderButton, and then neither the handler nor the busy flag is
 * used here.
 */
import { memo, type ReactElement, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigate } from '@/navigation/useNavigate';
import { ApplicationStyles, DesignTokens, Fonts, Metrics, Responsive } from '@/theme';
import { Button } from '../buttons/Button';
import { Link } from '../buttons/Link';
import { useBusyPress } from '../hooks';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';
import { ContactSupport } from '../text/ContactSupport';

const { colors } = DesignTokens;

interface Props {
  /** Over the title. */
  picture?: QHImageProps['source'];
  /**
   * Its text element is drawn even without a title, so its margin stays.
   */
  title?: string;
  /** An element is drawn as it is. */
  description?: string | ReactElement;
  /** A page that tells more. */
  url?: string;
  /**
   * The text of the link, shown only when there is a url.
   */
  linkDescription?: string;
  /**
   * The button needs both this and onButtonPress; with one of them missing there is no button.
   */
  buttonText?: string;
  /** The button shows that it is busy until the promise settles. */
  onButtonPress?: () => unknown;
  /** In place of the button. */
  renderButton?: () => ReactNode;
  hideSupport?: boolean;
  isTabScreen?: boolean;
}

/** What a feature shows when it can't show its content. */
export const ErrorScreen = memo(function ErrorScreen({
  picture,
  title,
  description,
  url,
  linkDescription,
  buttonText,
  onButtonPress,
  renderButton,
  hideSupport = false,
  isTabScreen = false,
}: Props) {
  const { openPage } = useNavigate();
  // The arrow function returns what the handler returns. With braces and no return the promise
  // would be lost, and the hook couldn't tell when the work ends.
  const [act, isLoading] = useBusyPress(() => onButtonPress?.());

  return (
    <ScrollView
      style={isTabScreen ? ApplicationStyles.tabScreen : ApplicationStyles.standardScreen}
      contentContainerStyle={styles.content}
    >
      <View style={styles.message}>
        {picture && <QHImage source={picture} style={styles.picture} />}
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {typeof description === 'string' ? <AppText style={styles.description}>{description}</AppText> : description}
        {url ? (
          <Link style={styles.link} onPress={() => openPage(url)}>
            {linkDescription}
          </Link>
        ) : null}
      </View>
      {renderButton
        ? renderButton()
        : buttonText &&
          onButtonPress && (
            <Button isLoading={isLoading} onPress={act}>
              {buttonText}
            </Button>
          )}
      {!hideSupport && <ContactSupport />}
    </ScrollView>
  );
});

/**
 * Both the content and the message grow, so a short message stands in the middle and pushes the
 * button to the bottom, while a long one makes the screen scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 2 * Metrics.SPACING_MEDIUM },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { marginBottom: Metrics.SPACING_XL },
  title: {
    ...Fonts.style.title,
    marginBottom: Metrics.SPACING_LARGE,
    color: colors['neutral-darkest'],
    textAlign: 'center',
  },
  description: {
    ...Fonts.style.bodySmall,
    marginTop: Metrics.SPACING_XXS,
    marginBottom: Metrics.SPACING_XS,
    color: colors['neutral-darker'],
    textAlign: 'center',
  },
  link: { marginTop: Responsive.smallScreen ? Metrics.SPACING_XS : Metrics.SPACING_MEDIUM },
});
