import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useHeldScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { t } from '@/i18n';
import { tellFailure, withdrawFailure } from '../toasts';

const logger = createNamedLogger('forms/useSave');

interface Saving<Args extends unknown[], Saved> {
  /** Sends everything, and rejects unless all of it is saved. `sendOnce` bears being sent again. */
  send: (...args: Args) => Promise<Saved>;
  /** Nothing is lost when the member leaves meanwhile, as with a switch. */
  canLeave?: boolean;
  /** Leads on, and is waited for. A failure here doesn't make the member save again. */
  onSaved?: (saved: Saved, ...args: Args) => unknown;
  /** What the member reads of a failure, unless the request has told them already. */
  explain?: (failure: unknown) => string | undefined;
}

/**
 * The way to save a form: a handler for its button, and whether it saves now. Until that has ended the member can't leave
 * the screen; disable with `isSaving` what they could change or press meanwhile. A failure is told once, and taken back
 * with the next try.
 *
 *     const [save, isSaving] = useSave({ send: () => dispatch(updateBill({ bill })), onSaved: leave });
 *     <ButtonFormSubmit isLoading={isSaving} onPress={save}>
 */
export const useSave = <Args extends unknown[], Saved>({
  send,
  canLeave = false,
  onSaved,
  explain,
}: Saving<Args, Saved>) => {
  const [isSaving, setSaving] = useState(false);
  const lastFailure = useRef<unknown>(undefined);
  useHeldScreen(isSaving && !canLeave);

  const trySending = async (args: Args) => {
    withdrawFailure(lastFailure.current);
    try {
      return await send(...args);
    } catch (failure) {
      lastFailure.current = failure;
      tellFailure(failure, explain?.(failure) ?? t('errorMessageRecoverable'));
      throw failure;
    }
  };

  const run = async (args: Args) => {
    const saved = await trySending(args);
    try {
      await onSaved?.(saved, ...args);
    } catch (error) {
      logger.error('nothing followed the save', error);
    }
  };

  const save = (...args: Args) => {
    // It would cover what the member is told of the outcome.
    Keyboard.dismiss();
    setSaving(true);
    const end = run(args).finally(() => setSaving(false));
    // A form learns of the failure; a plain button needn't.
    end.catch((failure) => logger.warn('the form was not saved', failure));
    return end;
  };
  return [save, isSaving] as const;
};
