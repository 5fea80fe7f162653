import { Navigation, useScreen, useTopBarButtonPressed } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { QHWebView } from '@/components/QHWebView';
import { Buttons } from '@/navigation/buttons';

const logger = createNamedLogger('WebViewScreen');

/** A web page, where the phone has no better way to show one. A link from outside may have opened it. */
export function WebViewScreen({ url }: { url: string }) {
  const { containerId } = useScreen();
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId !== Buttons.closeButton.id) return;
    Navigation.dismiss(containerId).catch((error) => logger.error('The page could not be closed', error));
  });
  return <QHWebView source={{ uri: url }} />;
}
