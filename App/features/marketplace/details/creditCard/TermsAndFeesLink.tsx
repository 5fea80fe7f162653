/*
 * Renders a link that opens a document in one of two ways, chosen by its address at the moment of
 * the press. The web view is a plain navigation. Opening natively blocks the app with the global
 * loader until the attempt ends, and a failure there is logged and shown as a toast.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { generateTermsAndFeesLink } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { QHDeepLink } from '@/boot/native';
import { Link } from '@/components/buttons/Link';
import { showErrorToast } from '@/components/toasts';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { urlShouldBeOpenedNatively } from '@/sdk/url';
import { clearGlobalLoaderOverride, setGlobalLoaderOverride } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { Fonts, Metrics } from '@/theme';

const logger = createNamedLogger('marketplace/TermsAndFeesLink');

interface Props {
  link?: { href: string; text: string };
  linkStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Shows the terms of a card. A document that the web view can't show goes to another app. */
export function TermsAndFeesLink({ link, linkStyle, style }: Props) {
  const dispatch = useAppDispatch();
  const { openPage } = useNavigate();
  // Has to follow the hooks above, which must run on every render, with or without a link.
  if (!link) return null;

  const open = async () => {
    // Returns before the loader is touched, so this path has nothing to clear.
    if (!urlShouldBeOpenedNatively(link.href)) return openPage(generateTermsAndFeesLink(link.href));
    dispatch(setGlobalLoaderOverride(true));
    try {
      await QHDeepLink.openNatively(link.href);
    } catch (error) {
      logger.warn('no app opened the document', error);
      showErrorToast(t('errorMessageRecoverable'));
    } finally {
      // Runs after success and failure alike. Without it, a failed attempt would leave the loader
      // override set.
      dispatch(clearGlobalLoaderOverride());
    }
  };

  return (
    <View style={style}>
      <Link style={[Fonts.style.bodySmall, linkStyle]} hitSlop={Metrics.defaultHitSlop} onPress={open}>
        {link.text}
      </Link>
    </View>
  );
}
