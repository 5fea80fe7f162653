import { getAppBuildVersion } from '@/boot/appVersion';
import { environment } from '@/constants/environment';
import { PROFILES } from '@/sdk/identity';

/** Tells the identity service where a new member came from: the page impression is that of the screen they joined on. */
export const getIdentityRegistrationProfiles = (pageImpressionId?: string) => ({
  [PROFILES.REGISTRATION_TRACKING_PROFILE]: {
    trk_channel: 'mobile',
    trk_version: getAppBuildVersion(),
    trk_vertical: 'qh_native_app',
    page_impression_id: pageImpressionId,
    navigation_source_tracking_code: environment.APP_ID,
  },
});
