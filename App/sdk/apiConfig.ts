import { QHCore } from '@/boot/native';
import { APP_VERSION, DEPLOYABLE_ENVIRONMENT, environment } from '@/constants/environment';

/** Names this deployable to the services and to analytics. */
export const apiConfig = {
  _meta: {
    deployable: environment.CLIENT_ID,
    version: `${APP_VERSION}-${QHCore.BUILD_NUMBER}`,
    environment: DEPLOYABLE_ENVIRONMENT,
  },
  QHJS_ANALYTICS: { ENABLED: true },
  CLIENT_ID: environment.CLIENT_ID,
  SITE_BASE_URL: environment.QH_SITE_URL,
  API: {
    BASE_URLS: {
      SVG_TO_PNG: `${environment.QH_API_BASE_URL}/svg-to-png`,
      IMAGES: `${environment.QH_API_BASE_URL}/images`,
    },
  },
} as const;
