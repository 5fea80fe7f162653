/*
 * Edits the host and the forced state of the debugging tool's connection. The stored configuration
 * is read once on mount and kept apart from what the user changes; each render merges the two.
 * Saving writes the merged values and then leaves the screen, while a failed read or write is
 * logged and leaves the screen open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TapirConfiguration } from 'shell/modules/TapirModule';
import { Navigation, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { Button } from '@/components/buttons/Button';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { useMount } from '@/components/hooks';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { AppText } from '@/components/text/AppText';
import { environment } from '@/constants/environment';
import { loadTapirClient } from '@/devtools/tapir/tapir';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const HOSTNAME_HEIGHT = 106;

const logger = createNamedLogger('ToolingScreen');

/**
 * The client is loaded on demand, here and again when saving.
 */
const readConfiguration = async () => (await loadTapirClient()).configuration.get();

/** Says where the desktop debugging tool listens. */
export function ToolingScreen() {
  const { containerId } = useScreen();
  const [original, setOriginal] = useState<TapirConfiguration>();
  // Holds only the fields that were touched. A read that finishes after the user began typing
  // therefore fills in the rest without overwriting the typed text.
  const [edits, setEdits] = useState<Partial<TapirConfiguration>>({});
  // Edits win over stored values: with a stored host `a` and a typed host `b`, the field shows `b`
  // and the other values stay as stored. The defaults apply only to undefined, so they cover the
  // time before the read ends, while a host that was emptied on purpose stays empty.
  const { hostname = '', forceEnabled = false, deviceId = '' } = { ...original, ...edits };

  useMount(() =>
    readConfiguration()
      .then(setOriginal)
      .catch((error) => logger.warn('The configuration could not be read', error)),
  );

  const save = async () => {
    const { configuration } = await loadTapirClient();
    // The device ID is only shown, never written. The screen closes after this has resolved; a
    // rejection skips the step back, so the edits remain for another try.
    await configuration.set({ hostname, forceEnabled });
    await Navigation.back(containerId);
  };
  // The button and the keyboard both end here. Neither handler waits for a promise, so the
  // rejection is caught at this point.
  const submit = () => {
    save().catch((error) => logger.warn('The configuration was not saved', error));
  };

  return (
    <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer}>
      {environment.RELEASE_STAGE === 'beta' && (
        <SwitchCell
          label={t('developerMenuToolingForceEnabled')}
          value={forceEnabled}
          onChange={(value) => setEdits({ ...edits, forceEnabled: value })}
        />
      )}
      <View style={styles.fields}>
        <QHTextInputV2
          label={t('developerMenuToolingHostname')}
          height={HOSTNAME_HEIGHT}
          autoCapitalize="none"
          returnKeyType="go"
          value={hostname}
          onChangeText={(text) => setEdits({ ...edits, hostname: text })}
          onSubmitEditing={submit}
        />
        <AppText automationNodeName="DeviceId" style={styles.deviceId}>
          {`${t('developerMenuToolingDeviceId')} ${deviceId}`}
        </AppText>
      </View>
      <Button onPress={submit}>{t('change')}</Button>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: Metrics.SPACING_MEDIUM },
  deviceId: { ...Fonts.style.bodyXs, color: DesignTokens.colors['neutral-darker'] },
});
