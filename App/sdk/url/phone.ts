import { Linking } from 'react-native';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { QHDevice } from '@/boot/native';
import { getImagePixelRatio } from '@/Images/pixelRatio';
import { STORE_URL } from './hosts';

const logger = createNamedLogger('url-utils');

/** Android's web view shows no PDF. */
export const urlShouldBeOpenedNatively = (url: string) => isAndroid && url.endsWith('.pdf');

/** Opens the app's page in the phone's store, and tells whether it did. An iOS simulator has no store. */
export const openAppStore = async () => {
  if (!isAndroid && !QHDevice.systemInfo.isDevice) return false;
  try {
    await Linking.openURL(STORE_URL);
    return true;
  } catch {
    return false;
  }
};

/** The variant of an image that suits the screen: image.png becomes image@2x.png. */
export const getScaledImageUrl = (url: string) => {
  if (/@(1|1\.5|2|3|4)x\.[a-z]+$/.test(url)) {
    logger.error(`Base URL already includes image scaling: ${url}`);
    return url;
  }
  const ratio = getImagePixelRatio();
  return ratio === 1 ? url : encodeURI(url.replace(/\.[a-z]+$/, `@${ratio}x$&`));
};
