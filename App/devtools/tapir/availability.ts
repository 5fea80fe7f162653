import { TapirModule } from 'shell/modules/TapirModule';
import { environment } from '@/constants/environment';

export const isNativeModuleAvailable = TapirModule !== undefined;

/** Whether this build may talk to the desktop debugging tool at all. What members run never does. */
export const IS_AVAILABLE =
  isNativeModuleAvailable && environment.RELEASE_STAGE !== 'production' && !environment.TAPIR_DISABLED;
