/*
 * Draws the web view in which the member signs in, with a bar and a spinner that follow the state
 * of the session. Addresses about to load go to shouldLoad from usePlaidSession, which picks out
 * the page's reports and answers whether to load; the flags it returns decide what is drawn here.
 * The page has to load beneath the spinner, because its own OPEN event is what takes the spinner
 * away.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import type { WebViewHandle } from 'shell/views/QHWebView';
import { createNativeConfig } from '@/components/layout/QHWebView';
import { Buttons } from '@/navigation/buttons';
import { parse } from '@/sdk/url';
import { DesignTokens, Metrics } from '@/theme';
import { FullscreenLoadingSpinner } from '../shared/FullscreenLoadingSpinner';
import { PlaidLinkPending } from './PlaidLinkPending';
import { PLAID_URL_BASE, SUPPORTED_URL_SCHEMES } from './plaidAddresses';
import type { PlaidLinkConfig } from './plaidLinkConfig';
import type { PlaidVariantProps } from './plaidLinkProps';
import { usePlaidSession } from './usePlaidSession';

/**
 * Created once for the module: a new component type on each render would make React remount the
 * page and lose the sign-in.
 */
const { component: NativeWebView, props: nativeProps } = createNativeConfig({ shouldStartLoadingDefault: false });

/** A development server has no https. */
const linkPage = parse(PLAID_URL_BASE);
const ORIGINS = [...SUPPORTED_URL_SCHEMES, `${linkPage.protocol}//${linkPage.host}/*`];

/** The page of Plaid, and the pages of banks to which it leads. */
export function PlaidWebview({ config, ...props }: PlaidVariantProps & { config: PlaidLinkConfig }) {
  const { uri, shouldLoad, isOutsidePlaid, isLinkOpen, isConnecting } = usePlaidSession(config, props);
  const webView = useRef<WebViewHandle>(null);
  const [hasFailed, setFailed] = useState(false);

  // Once the bank is being connected, a load error no longer matters, since the result comes from
  // the back end. A retry mounts a new web view, while the session's state lives on in this
  // component.
  if (hasFailed && !isConnecting) {
    return <PlaidLinkPending hasFailed onRetry={() => setFailed(false)} onCancel={props.onCancel} />;
  }

  const isBusy = !isLinkOpen || isConnecting;
  // Plaid draws a bar of its own.
  const showsTopBar = isOutsidePlaid || isBusy;
  // Before the page has opened there is no history to go back through, so the button cancels the
  // flow.
  const goBack = () => (isLinkOpen ? webView.current?.goBack() : props.onCancel({ shouldFallbackToYodlee: false }));

  // The later style wins, so beneath the bar the larger top padding replaces the smaller one and
  // isn't added to it.
  return (
    <ScreenConfig
      style={[styles.screen, showsTopBar && styles.underTopBar]}
      topBar={{
        hidden: !showsTopBar,
        hideBackButton: true,
        leftButton: { ...Buttons.backButton, onPress: goBack },
        backgroundColor: DesignTokens.colors.white,
      }}
    >
      <NativeWebView
        {...nativeProps}
        ref={webView}
        title="Plaid"
        source={{ uri }}
        originWhitelist={ORIGINS}
        androidLayerType="software"
        onShouldStartLoadWithRequest={shouldLoad}
        onError={() => setFailed(true)}
        style={styles.page}
      />
      {isBusy && (
        <View style={StyleSheet.absoluteFill}>
          <FullscreenLoadingSpinner />
        </View>
      )}
    </ScreenConfig>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.statusBarHeight },
  underTopBar: { paddingTop: Metrics.statusBarHeight + Metrics.topBarHeight + Metrics.SPACING_MEDIUM },
  page: { flex: 1 },
});
