import { createNamedLogger } from '@/boot/logging';
import { QHDevice } from '@/boot/native';

const logger = createNamedLogger('qha');

/** The memory figures that go with events; none when the phone doesn't say. */
export const readMemoryUsage = () =>
  QHDevice.getCurrentMemoryUsage().catch((error: unknown) => {
    logger.debug('the memory usage is not known', error);
    return {};
  });
