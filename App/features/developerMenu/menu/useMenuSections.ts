/*
 * Builds the four sections of the menu as plain data, without rendering anything or opening a
 * screen. A row made by leadTo carries a screenConfig, which whoever draws the list has to open; a
 * row made by run carries an onPress that logs a rejected promise under the row's title. Two
 * sections are constants made when the module loads. The other two are put together at each
 * render, because their rows close over dispatch, present and the reset functions or show values
 * read from the store and the device.
 */
import { signout } from 'auth-tools/actions';
import { useSelector } from 'react-redux';
import { PresentationStyle, type ScreenConfigRecord } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { QHCore } from '@/boot/native';
import { clearApolloCache, purgeApolloCache } from '@/devtools/clearApolloCache';
import { type TextKey, t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { getDeviceId } from '@/sdk/cookies';
import { getActiveAbUserId } from '@/store/selectors/member';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { confirmReset } from './confirmReset';
import { useNotificationResets } from './useNotificationResets';

const logger = createNamedLogger('DeveloperMenuScreen');

/** One with neither a screen nor something to do only informs. */
interface MenuRow {
  title: string;
  /**
   * Null and undefined are both accepted, so a value that is not there yet can be passed on
   * without a check.
   */
  subtitle?: string | null;
  screenConfig?: ScreenConfigRecord;
  onPress?: () => void;
}

const { DevMenu, FinancialData, MemberHome, Rewards } = ScreenConfigs;

/**
 * Translates the title at the moment of the call: at module load for the constant sections, at
 * each render for those inside the hook.
 */
const leadTo = (title: TextKey, screenConfig: ScreenConfigRecord): MenuRow => ({ title: t(title), screenConfig });
/**
 * The action may return anything, a promise or not. It is called without arguments, so the press
 * event never reaches it.
 */
const run = (title: TextKey, action: () => unknown): MenuRow => ({
  title: t(title),
  onPress: () => {
    // Promise.resolve gives a plain result the same catch as a promise, so synchronous and
    // asynchronous actions need no separate treatment. Without the catch, a rejection would go
    // unhandled, as nobody awaits the press.
    Promise.resolve(action()).catch((error) => logger.error(`"${t(title)}" failed`, error));
  },
});

const crashScript = () => {
  // The Record type lets any key be called as a function, so this compiles. At run time the key is
  // undefined, and calling it throws a TypeError.
  const empty: Record<string, () => void> = {};
  empty.missing();
};

/**
 * Needs no hook, so it can stay outside the component and keep the same array between renders.
 */
const GENERAL = [
  leadTo('developerMenuFeatureFlagsTitle', DevMenu.FeaturesFlags),
  leadTo('developerMenuABExperimentsTitle', DevMenu.AbExperimentsScreen),
  leadTo('developerMenuDeepLinksScreen', DevMenu.AllDeepLinksScreen),
  leadTo('developerMenuTooling', DevMenu.ToolingScreen),
];

/**
 * The screens come first, then the three rows that act at once. Those are plain imported
 * functions, which is why this section needs nothing from the hook either.
 */
const STATE_MANAGEMENT = [
  leadTo('developerMenuAuthManagementTitle', DevMenu.AuthManagementScreen),
  leadTo('changeEffectiveDate', DevMenu.ChangeEffectiveDate),
  leadTo('developerMenuEntireStateTitle', DevMenu.ReduxStateExplorerScreen),
  leadTo('developerMenuAllCachedActions', DevMenu.AllCachedActions),
  run('devMenuActionsReset', confirmReset),
  run('developerMenuClearApolloCache', clearApolloCache),
  run('developerMenuPurgeApolloCache', purgeApolloCache),
];

/** The rows of the developer menu. */
export const useMenuSections = () => {
  const dispatch = useAppDispatch();
  const { present } = useNavigate();
  const resets = useNotificationResets();
  // Read through a selector, so the menu renders again with the new id when it changes in the
  // store.
  const abUserId = useSelector(getActiveAbUserId);
  const deviceToken = useSelector(({ push }: RootState) => push.deviceToken);

  // Rows that call present go through run instead of leadTo: they choose themselves how the screen
  // opens, as the last one does with its full-screen style. The script crash is given as a bare
  // onPress, so its error leaves the press handler uncaught.
  const miscellaneous = [
    leadTo('developerMenuOverridesTitle', DevMenu.OverridesScreen),
    run('developerMenuPYCRAddCard', () => present(Rewards.CreditCardSearch)),
    leadTo('developerMenuConfigurationTitle', DevMenu.EnvConfig),
    leadTo('developerMenuAppsFlyerDebug', DevMenu.AppsFlyerDebug),
    leadTo('developerMenuPlaidAccountLink', FinancialData.PlaidAccountLink),
    leadTo('developerMenuAppLockTitle', DevMenu.AppLockScreen),
    leadTo('developerMenuAuthActionLogs', DevMenu.ActionLogsScreen),
    leadTo('developerMenuWebViewTests', DevMenu.WebViewTests),
    run('developerMenuForceNativeCrashTitle', QHCore.forceCrash),
    { title: t('developerMenuForceScriptCrashTitle'), onPress: crashScript },
    run('developerMenuResetCreditChangeNotificationsTitle', () => resets.resetCreditFactors()),
    run('developerMenuResetHideTransactionAlertStateTitle', () => resets.resetHideTransaction()),
    run('developerMenuResetNetWorthGhostCTAsStateTitle', () => resets.resetGhostCtas()),
    run('developerMenuResetNetWorthHideAccountNotificationStateTitle', () => resets.resetHideAccount()),
    run('developerMenuResetNetWorthHistorySnapshotNotificationStateTitle', () => resets.resetHistorySnapshot()),
    run('logOut', () => dispatch(signout())),
    leadTo('developerMenuUserInsightMainScreenTitle', DevMenu.UserInsightsMainScreen),
    leadTo('developerMenuScrollableVisibilityDemo', DevMenu.ScrollableVisibilityDemo),
    leadTo('developerMenuAnalyticsTestsTitle', DevMenu.AnalyticsTests),
    leadTo('developerMenuNetWorthHomeDetailsUtils', DevMenu.NetWorthHomeDetailsUtils),
    leadTo('developerMenuErrorSimulationTitle', DevMenu.ErrorSimulationScreen),
    leadTo('developerMenuNetworkInfoScreenTitle', DevMenu.NetworkInfoScreen),
    run('moneyInReview', () => present(MemberHome.MoneyInReview, { presentationStyle: PresentationStyle.FullScreen })),
  ];

  // These rows have neither screenConfig nor onPress. The device id is read anew at each render
  // but not subscribed to, unlike the two values from the store, and its prefix keeps the subtitle
  // a text whatever the id is.
  const otherInfo: MenuRow[] = [
    { title: t('developerMenuDeviceTokenTitle'), subtitle: deviceToken },
    { title: t('developerMenuDeviceIdTitle'), subtitle: `current=${getDeviceId()}` },
    { title: t('identityId'), subtitle: abUserId },
  ];

  // The key doubles as the translated heading, so two sections must not share a title. The index
  // is added last, from the position in this array: 0 for the general section up to 3 for the
  // other information. Moving a section therefore changes its index.
  return [
    { key: t('developerMenuGeneralSectionTitle'), data: GENERAL },
    { key: t('developerMenuStateManagementSectionTitle'), data: STATE_MANAGEMENT },
    { key: t('miscellaneous'), data: miscellaneous },
    { key: t('developerMenuOtherInfo'), data: otherInfo },
  ].map((section, sectionIndex) => ({ ...section, sectionIndex }));
};
