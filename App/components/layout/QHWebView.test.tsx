/*
 * Checks which pages get the app's cookies and tracking parameter, and which message counts as the
 * end of a flow.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'shell/views/QHWebView';
import { PRODUCTION_DOMAIN } from '@/sdk/url';
import { QHWebView } from './QHWebView';

/**
 * Shared by both tests and not reset between them, so the call counts rely on the first test
 * sending no messages.
 */
const onFlowComplete = jest.fn();
/**
 * Returns the props of the outermost rendered element: the web view, or a plain View when there is
 * no uri.
 */
const open = (uri?: string): Partial<WebViewProps> => {
  render(<QHWebView source={{ uri }} onFlowComplete={onFlowComplete} title="Page" />);
  return screen.root.props;
};

it('shares the cookies of the app with pages of our own site only', () => {
  const ours = `https://www.${PRODUCTION_DOMAIN}/bills`;
  expect(open(`${ours}?a=1&trk_source=email`)).toMatchObject({
    source: { uri: `${ours}?a=1&trk_source=mobile` },
    sharedCookiesEnabled: true,
  });
  // The first address is our own host over http, so the scheme counts as well as the domain. Both
  // addresses must come through unchanged.
  for (const uri of [ours.replace('https', 'http'), 'https://example.com/?a=1']) {
    expect(open(uri)).toMatchObject({ source: { uri }, sharedCookiesEnabled: false });
  }
  expect(open()).not.toHaveProperty('source');
});

it('hears that the member is done with the page', () => {
  open('https://example.com');
  // Near misses in case and trailing space show that the comparison is exact.
  for (const data of ['onflowcomplete', 'onFlowComplete '])
    fireEvent(screen.root, 'message', { nativeEvent: { data } });
  expect(onFlowComplete).not.toHaveBeenCalled();
  fireEvent(screen.root, 'message', { nativeEvent: { data: 'onFlowComplete' } });
  expect(onFlowComplete).toHaveBeenCalledTimes(1);
});
