import { createNamedLogger } from '@/boot/logging';
import { showErrorToast } from '@/components/toasts';
import { t } from '@/i18n';

const logger = createNamedLogger('netWorth/saveAsset');

export interface SavingListener {
  /** A flow stands still meanwhile. */
  onSavingChange?: (isSaving: boolean) => void;
}

/**
 * The saved asset; or nothing, and the member is asked to try again. What follows a save belongs outside: whoever is
 * told that it failed saves once more.
 */
export const saveAsset = async <Asset>(
  request: () => Promise<{ asset?: Asset | null } | null | undefined>,
  onSavingChange: SavingListener['onSavingChange'],
) => {
  onSavingChange?.(true);
  const reply = await request().catch((error) => logger.log('the asset was not saved', error));
  onSavingChange?.(false);
  if (!reply?.asset) showErrorToast(t('netWorthConfirmHomeValueErrorToast'));
  return reply?.asset;
};
