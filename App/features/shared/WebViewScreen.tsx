import { QHWebView } from '@/components/layout/QHWebView';
import { leadsToSignIn } from '@/deeplinks/isPageOfOurs';
import { useCloseButton } from '@/navigation/useCloseButton';

/** A web page, where the phone has no better way to show one. A link from outside may have opened it. */
export function WebViewScreen({ url }: { url: string }) {
  useCloseButton();
  return <QHWebView source={{ uri: url }} onShouldStartLoadWithRequest={(next) => !leadsToSignIn(next.url)} />;
}
