/*
 * Edits the PIN lock on local copies of the stored switch and PIN, and writes them to the store
 * only when the member saves. `submit` checks the PIN if the lock is to be on, then `save`
 * dispatches both values, has the app lock update its state and pops the screen. A failure on the
 * way is logged and leaves the screen open for another try.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Navigation, useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { QHTextInputV2, type QHTextInputV2Handle } from '@/components/inputs/QHTextInputV2';
import { Section } from '@/components/layout/Section';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { setPinLockEnabled, updatePinCode } from '@/store/actions';
import { QHAppLock, reportAppLockEnrollment } from '@/store/appLock';
import { getPinCode, isPinLockEnabled } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';
import { SettingsDescription } from '../SettingsDescription';

const logger = createNamedLogger('PinScreen');

/**
 * Four digits and nothing else: '0042' passes, '123' and '12a4' do not. The PIN is handled as a
 * string, which keeps its leading zeros.
 */
const isPinValid = (pin: string) => /^[0-9]{4}$/.test(pin);

/** Lets the member unlock the app with a PIN. Nothing changes before they save it. */
export function PinScreen() {
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  const wasOn = useSelector(isPinLockEnabled);
  const [isOn, setOn] = useState(wasOn);
  // The selector runs on each render, but its result only seeds the state. A later change in the
  // store does not overwrite what the member is typing.
  const [pin, setPin] = useState(useSelector(getPinCode));
  // Any edit sets it and nothing resets it, so typing the old PIN again also counts as something
  // to save.
  const [hasTyped, setTyped] = useState(false);
  const [isHidden, setHidden] = useState(true);
  const [isSaving, setSaving] = useState(false);
  const pinInput = useRef<QHTextInputV2Handle>(null);

  const type = (text: string) => {
    setPin(text);
    setTyped(true);
    // The old PIN is gone: the member may see the new one.
    if (!text) setHidden(false);
  };

  const save = async () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.AUTH.UPDATE_PIN, { wasPinEnabled: wasOn });
    dispatch(setPinLockEnabled(isOn));
    // An invalid PIN gets here only with the switch off, since `submit` turns it away otherwise.
    // Switched off with '12' in the field, null is stored; with '1234' the PIN is kept although
    // the lock is off.
    dispatch(updatePinCode(isPinValid(pin) ? pin : null));
    await QHAppLock.updateAppLockState();
    // `wasOn` still holds the value from the render that started the save, whatever the dispatch
    // above did to the store. A new PIN alone is not reported. The report is not awaited, so its
    // failure neither delays the closing nor counts as a failed save.
    if (isOn !== wasOn) {
      reportAppLockEnrollment().catch((error) => logger.error('The change was not reported', error));
    }
    await Navigation.pop(containerId);
  };
  const submit = () => {
    // The keyboard's done key gets here even when the button is disabled, so the PIN is checked
    // again, and the member is led back to the field.
    if (isOn && !isPinValid(pin)) return pinInput.current?.focus();
    if (isSaving) return;
    setSaving(true);
    save().catch((error) => {
      logger.error('The app lock was not changed', error);
      // Only a failure lifts the block on saving. After a success the screen is on its way out,
      // and a second save must not start.
      setSaving(false);
    });
  };

  return (
    <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer}>
      <Section>
        <SwitchCell
          label={t('pinEnable')}
          imageSource={GLOBAL_ICONS.lock}
          largeImageMargin
          value={isOn}
          onChange={setOn}
        />
      </Section>
      {isOn ? (
        <View style={styles.field}>
          <QHTextInputV2
            ref={pinInput}
            label={t('pinSettingsUpdatePin')}
            keyboardType={ApplicationStyles.numericKeyboardType}
            returnKeyType="done"
            autoComplete="off"
            secureTextEntry={isHidden}
            value={pin}
            onChangeText={type}
            title={t('pinSettingsUpdateInstructions')}
            error={isPinValid(pin) ? null : t('pinSettingsUpdateInstructions')}
            onSubmitEditing={submit}
          />
        </View>
      ) : (
        <SettingsDescription>{t('pinSettingsDescription')}</SettingsDescription>
      )}
      <Button enabled={(isOn !== wasOn || hasTyped) && (!isOn || isPinValid(pin))} onPress={submit}>
        {t('save')}
      </Button>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ field: { marginHorizontal: Metrics.SPACING_MEDIUM } });
