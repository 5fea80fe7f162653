/*
 * Holds the top bar buttons that screen configs and tabs pick by name, such as
 * `Buttons.menuButton`, which `getMainTabs` puts on the main tabs. Labels and titles are looked up
 * once, as the module loads, so a record keeps the words that `t` gave at that moment. No record
 * has an `onPress`. The two bells share the id `notifications`: the badge changes the picture and
 * the label, but code that goes by id treats both alike.
 */
import { ImageRenderMode, type TopBarButton } from 'shell/navigation';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';

/**
 * Returns its argument as it is; the work is done by the types. `Name` is inferred from the keys,
 * so a misspelt `Buttons.x` doesn't compile, and each record is checked against `TopBarButton`.
 * `Readonly` holds at compile time alone: nothing is frozen at run time.
 */
const defineButtons = <Name extends string>(buttons: Record<Name, Readonly<TopBarButton>>) => buttons;

/** The buttons of top bars. Shared records: copy one before adding `onPress` or `analytics`. */
export const Buttons = defineButtons({
  notificationsButtonBadged: {
    id: 'notifications',
    image: GLOBAL_ICONS.bellBadged,
    imageRenderMode: ImageRenderMode.Original,
    accessibilityLabel: t('alertsUnread'),
  },
  notificationsButton: {
    id: 'notifications',
    image: GLOBAL_ICONS.bell,
    imageRenderMode: ImageRenderMode.Original,
    accessibilityLabel: t('alerts'),
  },
  browseButton: { id: 'browse', title: t('browse'), image: GLOBAL_ICONS.browseMore },
  cancelButton: { id: 'cancel', title: t('cancel'), image: null },
  cloManageAccountsButton: {
    id: 'cloManageAccounts',
    image: GLOBAL_ICONS.creditCard,
    accessibilityLabel: t('manageCards'),
  },
  closeButton: { id: 'closeButton', image: GLOBAL_ICONS.close, accessibilityLabel: t('close') },
  dismissModalFSM: { id: 'dismissModalFSM', image: GLOBAL_ICONS.close, accessibilityLabel: t('close') },
  editButton: { id: 'edit', title: null, image: GLOBAL_ICONS.edit, accessibilityLabel: t('edit') },
  FAQ: { id: 'FAQ', image: GLOBAL_ICONS.faq, accessibilityLabel: t('commonQuestions') },
  hamburgerButton: { id: 'sideMenu' },
  manageAccountsButton: {
    id: 'manageAccounts',
    image: GLOBAL_ICONS.settings,
    accessibilityLabel: t('manageAccounts'),
  },
  menuButton: { id: 'menu', image: GLOBAL_ICONS.menu, accessibilityLabel: t('menu') },
  backButton: { id: 'backButton', image: GLOBAL_ICONS.backArrow, accessibilityLabel: t('back') },
  plusButton: { id: 'plus', image: GLOBAL_ICONS.plus, accessibilityLabel: t('add') },
  profileButton: { id: 'profile', image: GLOBAL_ICONS.profileInactive, accessibilityLabel: t('profile') },
  searchButton: { id: 'search', image: GLOBAL_ICONS.search, accessibilityLabel: t('search') },
  skipButton: { id: 'skip', title: t('skip'), image: null },
  yodleeStartButton: { id: 'yodleeStart', image: GLOBAL_ICONS.plus, accessibilityLabel: t('add') },
});
