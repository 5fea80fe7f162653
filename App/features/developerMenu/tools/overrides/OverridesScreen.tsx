/*
 * Shows the local feature overrides as switch rows and writes every change back as a complete
 * list. The rows come from a hook; a flip goes through `setValue`, while a row with settings
 * pushes the property screen instead. Two further controls stand below: one dispatches a shorter
 * refresh timer to the store, the other writes the default list over the current one.
 */
import { ScrollView } from 'react-native';
import { Navigation } from 'shell/navigation';
import { Button } from '@/components/buttons/Button';
import { Cell } from '@/components/cells/Cell';
import { Section } from '@/components/layout/Section';
import { TOAST_DURATION } from '@/constants/toasts';
import { type LocalFeatureOverride, writeLocalFeatureOverrides } from '@/devtools/overrides';
import { useDefaultLocalFeatureOverrides, useLocalFeatureOverrides } from '@/devtools/useLocalFeatureOverrides';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { overrideRefreshTimeout } from '@/store/actions/plain';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles } from '@/theme';
import { OverrideSwitchRow } from './OverrideSwitchRow';

/** What to tell about overrides that the app reads only at its start. */
const RESTART_NOTICES: Record<string, string | undefined> = {
  APPTENTIVE: 'You need to restart the app before this change will take effect',
};

/** Switches of the app that are set on this device alone. */
export function OverridesScreen() {
  const dispatch = useAppDispatch();
  const { push } = useNavigate();
  const defaults = useDefaultLocalFeatureOverrides();
  const overrides = useLocalFeatureOverrides();

  const setValue = ({ name }: LocalFeatureOverride, value: boolean) => {
    // The write takes the whole list, so the untouched entries go along unchanged. The changed one
    // is a copy and is found by its name, which must therefore be unique: two entries of one name
    // would both take the value.
    writeLocalFeatureOverrides(overrides.map((one) => (one.name === name ? { ...one, value } : one)));
    // Most names could have no notice; for those the lookup gives undefined and no toast follows.
    // The value is already written by then.
    const messageText = RESTART_NOTICES[name];
    if (!messageText) return;
    Navigation.toast.enqueue({ messageText, duration: TOAST_DURATION.INDEFINITE, visibleInModals: true });
  };
  // Only the name travels to the property screen, not the override itself.
  const openProperties = ({ name }: LocalFeatureOverride) =>
    push(withProps(ScreenConfigs.DevMenu.OverridePropertyScreen, { localFeatureOverrideName: name }));

  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <Section label="Feature Overrides">
        {overrides.map((override) => (
          <OverrideSwitchRow
            key={override.name}
            override={override}
            onChange={(value) => setValue(override, value)}
            onOpen={() => openProperties(override)}
          />
        ))}
      </Section>
      <Section label="Actions" hasBottomBorder={false}>
        <Cell title="Override data refresh timer to 10s" onPress={() => dispatch(overrideRefreshTimeout())} />
      </Section>
      <Button onPress={() => writeLocalFeatureOverrides(defaults)}>Reset to defaults</Button>
    </ScrollView>
  );
}
