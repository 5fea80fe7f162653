import { Linking } from 'react-native';
import { isAndroid } from 'shell/platform';
import { QHDevice } from '@/boot/native';
import { getImagePixelRatio } from '@/boot/utils';
import { environment } from '@/constants/environment';
