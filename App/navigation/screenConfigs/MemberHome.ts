/*
 * Configures the home screen and the screens reached under its group: alerts, money in review and
 * card identification. Top bar looks, impression settings and drawing flags sit together in each
 * entry, and lookups by route or component name read them from here.
 */
import { ROUTES } from '@/constants/routes';
import { logo } from '@/Images/illustrations';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme/designTokens';
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * The group does not decide the feature: `IdentifyCard` lives here under a `home/` route, yet
 * `getFeatureOfScreen('IdentifyCardScreen')` returns `wallet`. It also hides the back button,
 * which leaves the close button as its top bar control.
 */
export const MemberHome = freezeScreenConfigs({
  Home: {
    feature: 'home',
    componentName: 'HomeScreen',
    route: ROUTES.HOME,
    topBar: { titleImage: logo, showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true },
    drawUnderTopBar: true,
  },
  Notifications: {
    feature: 'home',
    componentName: 'NotificationsScreen',
    route: 'notifications',
    topBar: { title: t('alerts'), showBorder: false },
    pageImpressionConfig: { manualPageImpressions: true, payloadFields: { entity_name: 'uia_alerts' } },
    drawUnderTopBar: true,
  },
  MoneyInReview: {
    feature: 'home',
    componentName: 'MoneyInReviewScreen',
    route: 'home/money-in-review',
    topBar: { hideDefaultCloseButton: true },
    drawUnderTopBar: true,
    nativeBackgroundColor: DesignTokens.colors['neutral-darkest'],
  },
  IdentifyCard: {
    feature: 'wallet',
    componentName: 'IdentifyCardScreen',
    route: 'home/identify-card',
    topBar: { hideBackButton: true, rightButton: Buttons.closeButton },
    pageImpressionConfig: { payloadFields: { entity_name: 'know_my_wallet_identify_card' } },
  },
});
