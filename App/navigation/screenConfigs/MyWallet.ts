/*
 * Configures the wallet screen and the steps that identify a credit card, with their failed and
 * successful outcomes. Both outcomes replace the back button with a close button that carries its
 * own analytics name.
 */
import { Buttons } from '../buttons';
import { freezeScreenConfigs } from './freezeScreenConfigs';

/**
 * `analytics` follows the spread so that it wins over any such field of the shared button,
 * replacing it whole. The spread makes a new object, so `Buttons.closeButton` itself keeps its
 * values for other screens.
 */
const closeButton = (entityName: string) => ({
  ...Buttons.closeButton,
  analytics: { entityName, interactedPayload: { action: 'close' } },
});

/**
 * `IdentifyCreditCard` has the same `entity_name` as `IdentifyCard` in `MemberHome`, so that field
 * alone cannot tell their impressions apart.
 */
export const MyWallet = freezeScreenConfigs({
  Wallet: {
    feature: 'wallet',
    componentName: 'MyWalletScreen',
    route: 'my-wallet',
    pageImpressionConfig: { manualPageImpressions: true },
  },
  IdentifyCreditCard: {
    feature: 'wallet',
    componentName: 'IdentifyCreditCardScreen',
    route: 'my-wallet/identify-credit-card',
    pageImpressionConfig: { payloadFields: { entity_name: 'know_my_wallet_identify_card' } },
  },
  IdentificationFailed: {
    feature: 'wallet',
    componentName: 'IdentificationFailedScreen',
    route: 'my-wallet/identification-failed',
    topBar: { hideBackButton: true, rightButton: closeButton('close_know_my_wallet_let_us_know') },
    pageImpressionConfig: { payloadFields: { entity_name: 'know_my_wallet_dont_see_your_card' } },
  },
  IdentificationSuccess: {
    feature: 'wallet',
    componentName: 'IdentificationSuccessScreen',
    route: 'my-wallet/identification-success',
    topBar: { hideBackButton: true, rightButton: closeButton('close_know_my_wallet_cards_have_been_identified') },
    pageImpressionConfig: { payloadFields: { entity_name: 'know_my_wallet_all_cards_have_been_identified' } },
    drawUnderTopBar: true,
  },
});
