/*
 * Gives the phone's system facts, a User-Agent built from them, and memory readings that are
 * reused for a short while.
 */
import { type MemoryUsage, QHDevice as native } from 'shell/modules/QHDevice';
import { osVersion, platformName } from 'shell/platform';
import { i18n } from '@/i18n';

const MEMORY_READING_LASTS_MS = 2000;

let memory: MemoryUsage | undefined;
let memoryRequestedAt = 0;

const systemInfo = Object.freeze({ ...native.systemInfo });

export const QHDevice = {
  systemInfo,
  /** The User-Agent of GraphQL and content requests. */
  defaultUserAgent: () => `Quillhaven/${systemInfo.appVersion} (${platformName}; ${osVersion}; ${i18n.language})`,
  getCurrentMemoryUsage: async (): Promise<MemoryUsage> => {
    const isFresh = Date.now() - memoryRequestedAt < MEMORY_READING_LASTS_MS;
    if (!memory || !isFresh) {
      // Set before the await, so the two seconds run from the request, not from the answer.
      memoryRequestedAt = Date.now();
      memory = await native.getCurrentMemoryUsage();
    }
    return memory;
  },
};
