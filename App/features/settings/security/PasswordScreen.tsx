/*
 * Draws the form that changes a password or, for a member without one, creates the first. What is
 * typed lives in component state, and the rules worked out from the new password on each render
 * both fill the requirements list and decide whether the button works. The button and the
 * keyboard's go key share one `submit`, which hands over to the save helper. Once the save is
 * reported as done, the screen is dismissed.
 */
import { createPassword, updatePassword } from 'auth-tools/actions';
import { getHasPassword } from 'auth-tools/selectors';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { Button } from '@/components/buttons/Button';
import { useSave } from '@/components/forms';
import { validatePassword } from '@/components/forms/validators';
import { useOnce } from '@/components/hooks';
import { PasswordRequirementsView } from '@/components/inputs/PasswordRequirementsView';
import type { QHTextInputV2Handle } from '@/components/inputs/QHTextInputV2';
import { SettingsInputField } from '@/components/inputs/SettingsInputField';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, Metrics } from '@/theme';
import { PASSWORD_FIELD_HEIGHT } from '../passwordFieldHeight';

/** Changes the member's password. Who signs in with Apple or Google gets a first one here. */
export function PasswordScreen() {
  const { containerId } = useScreen();
  const dispatch = useAppDispatch();
  // The first password must not turn the screen into another one while it closes.
  const hasPassword = useOnce(useMember(getHasPassword));
  const [currentPassword, setCurrentPassword] = useState('');
  const [password, setPassword] = useState('');
  // What the scroll view gets as `focusedChild`: the whole block of the new password while that
  // field has the focus, null once the current password takes it. It is state and not a ref,
  // because only a new render passes the change on.
  const [focusedBlock, setFocusedBlock] = useState<View | null>(null);
  const newPasswordBlock = useRef<View>(null);
  const newPasswordInput = useRef<QHTextInputV2Handle>(null);

  const rules = validatePassword(password);
  // The current password only has to be there; whether it is right shows when the request is
  // answered. Without an old password the first half is true at once. A single unmet rule keeps
  // the result false.
  const canSubmit = (!hasPassword || currentPassword !== '') && Object.values(rules).every(Boolean);

  const [save, isSaving] = useSave({
    // The flag that shows the current password field also picks the action, so an update goes out
    // only from a form that asked for the old password.
    send: () => dispatch(hasPassword ? updatePassword(currentPassword, password) : createPassword(password)),
    onSaved: () => Navigation.dismiss(containerId),
    explain: () => t('passwordUnanswered'),
  });
  const submit = () => {
    // The go key calls this without passing the button, so the button's `enabled` does not cover
    // it. The second check keeps a further press from sending the request again while one is
    // running.
    if (!canSubmit || isSaving) return;
    save();
  };

  return (
    <KeyboardAwareScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={styles.content}
      focusedChild={focusedBlock}
    >
      {hasPassword && (
        <SettingsInputField
          label={t('currentPassword')}
          imageSource={GLOBAL_ICONS.lock}
          secureTextEntry
          autoComplete="current-password"
          autoFocus
          trimWhitespaceOnBlur={false}
          disabled={isSaving}
          value={currentPassword}
          onChangeText={setCurrentPassword}
          onFocus={() => setFocusedBlock(null)}
          submitBehavior="submit"
          onSubmitEditing={() => newPasswordInput.current?.focus()}
        />
      )}
      <View ref={newPasswordBlock} collapsable={false}>
        <SettingsInputField
          inputRef={newPasswordInput}
          label={t('newPassword')}
          height={PASSWORD_FIELD_HEIGHT}
          secureTextEntry
          autoComplete="new-password"
          autoFocus={!hasPassword}
          trimWhitespaceOnBlur={false}
          returnKeyType="go"
          disabled={isSaving}
          value={password}
          onChangeText={setPassword}
          onFocus={() => setFocusedBlock(newPasswordBlock.current)}
          onSubmitEditing={submit}
          title={<PasswordRequirementsView {...rules} style={styles.rules} />}
        />
      </View>
      <Button enabled={canSubmit} isLoading={isSaving} onPress={submit}>
        {t(hasPassword ? 'change' : 'create')}
      </Button>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Metrics.SPACING_MEDIUM },
  rules: { marginHorizontal: 0 },
});
