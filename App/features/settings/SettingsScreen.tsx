/*
 * Draws the settings menu as one scrolling list: account cells, internal tools behind a flag,
 * legal pages, the log-out and the footer. What it shows comes from the Redux store and a feature
 * flag, so a changed PIN or biometric setting updates the texts in the cells. A press leads on in
 * one of three ways: a screen is presented or pushed, a page is opened by its URL, or the log-out
 * starts.
 */
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { createNamedLogger } from '@/boot/logging';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { SettingCell } from '@/components/cells/SettingCell';
import { Section } from '@/components/layout/Section';
import { SpacerView } from '@/components/layout/SpacerView';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { getBiometricTypeDisplayString, isBiometricAppLockBlocklistedForCurrentDeviceModel } from '@/store/appLock';
import { getBiometricVerificationSupported, isPinLockEnabled } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { ApplicationStyles } from '@/theme';
import { logOut } from './logOut';
import { SettingsFooter } from './SettingsFooter';
import { areBiometricsOn } from './security/areBiometricsOn';

const logger = createNamedLogger('SettingsScreen');

const { Settings, DevMenu } = ScreenConfigs;

/**
 * Two conditions must hold: verification is supported, and the device model isn't on the
 * blocklist. A supported but blocklisted phone gives true && !true, so the cell stays hidden.
 * Whether the member has switched biometrics on plays no part here.
 */
const canUseBiometrics = (state: RootState) =>
  getBiometricVerificationSupported(state) && !isBiometricAppLockBlocklistedForCurrentDeviceModel(state);

/** Everything about the member's own account. */
export function SettingsScreen({ onScroll }: Pick<ScrollViewProps, 'onScroll'>) {
  const hasPin = useSelector(isPinLockEnabled);
  const hasBiometrics = useSelector(canUseBiometrics);
  // Picks 'on' or 'off' in the biometric cell, but doesn't decide whether that cell shows:
  // hasBiometrics does.
  const usesBiometrics = useSelector(areBiometricsOn);
  // BasicInfoForm reads the same flag for its sign-in icons, so switching it changes both screens.
  const hasInternalTools = useIsFeatureFlagEnabled('DevMenu');
  // Names the cell and also the screen that it pushes. For the push, the config is spread into a
  // new object, so the shared Settings.Biometric stays as it is; a topBar of its own would be
  // replaced whole, not merged.
  const biometricType = getBiometricTypeDisplayString();

  const { present, push, openPage } = useNavigate();
  // Takes two calls: open(url) runs while rendering and just returns the press handler, which
  // opens the page later. With openPage(url) given to onPress directly, the page would open during
  // the render.
  const open = (url: string) => () => openPage(url, { pushToContainer: true });
  // The handler doesn't wait for the promise from logOut, so a failure is caught and logged here.
  // Without the catch it would end as an unhandled rejection.
  const leave = useDebouncedPress(() => {
    logOut().catch((error) => logger.error('The log-out was not clean', error));
  });

  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
    >
      <Section label={t('myAccount')}>
        <SettingCell
          automationNodeName="BasicInfoCell"
          title={t('basicInfo')}
          useRightArrow={false}
          onPress={() => present(Settings.BasicInfo)}
        />
        <SettingCell
          automationNodeName="PasswordCell"
          title={t('password')}
          useRightArrow={false}
          onPress={() => present(Settings.Password)}
        />
        <SettingCell
          title={t('pinSettingsTitle')}
          detail={t(hasPin ? 'on' : 'off')}
          onPress={() => push(Settings.Pin)}
        />
        {hasBiometrics && (
          <SettingCell
            automationNodeName="BiometricAuthCell"
            title={biometricType}
            detail={t(usesBiometrics ? 'on' : 'off')}
            onPress={() => push({ ...Settings.Biometric, topBar: { title: biometricType } })}
          />
        )}
        <SettingCell
          automationNodeName="NotificationsCell"
          title={t('notifications')}
          onPress={() => push(Settings.NotificationSettings)}
        />
      </Section>

      {hasInternalTools && (
        <Section label={t('internalToolsSectionTitle')}>
          <SettingCell
            automationNodeName="DeveloperMenuCell"
            title={t('developerMenu')}
            onPress={() => push(DevMenu.DeveloperMenu)}
          />
          <SettingCell
            automationNodeName="StyleGuideMenuCell"
            title={t('developerMenuStyleGuideTitle')}
            onPress={() => push(DevMenu.StyleGuide)}
          />
          <SettingCell
            automationNodeName="SettingsQDSCell"
            title={t('settingsQuillhavenDesignSystem')}
            onPress={() => push(Settings.QuillhavenDesignSystem)}
          />
        </Section>
      )}

      <Section label={t('legal')}>
        <SettingCell automationNodeName="TermsCell" title={t('termsOfUse')} onPress={open(ExternalLinks.TERMS_URL)} />
        <SettingCell
          automationNodeName="PrivacyCell"
          title={t('privacyPolicy')}
          onPress={open(ExternalLinks.PRIVACY_URL)}
        />
        <SettingCell
          automationNodeName="CaliforniaPrivacyCell"
          title={t('californiaPrivacyPolicy')}
          onPress={open(ExternalLinks.CA_PRIVACY_URL)}
        />
        <SettingCell
          automationNodeName="DoNotSellMyInfoCell"
          title={t('doNotSellMyInfo')}
          onPress={open(ExternalLinks.DO_NOT_SELL_MY_INFO_URL)}
        />
      </Section>

      <SpacerView spacingSize="SPACING_XS" />
      <SettingCell title={t('logOut')} useRightArrow={false} onPress={leave} />
      <SettingsFooter onPressDisclosure={open(ExternalLinks.ADV_URL)} />
    </ScrollView>
  );
}
