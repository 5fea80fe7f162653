/*
 * Starts the links that need more than opening the screen of their route. A link's screenKey is
 * looked up first among the flows, then among the handlers, and the boolean result tells the
 * caller whether generic routing still has a turn. The work is asynchronous and isn't awaited
 * here, so true means that an entry was found, not that it succeeded; rejections end in the log.
 */
import { verifyEmail } from 'auth-tools/actions/email';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { CREDIT_SCREEN_SEGMENT_KEYS } from '@/constants/credit';
import { isForceProdContentArticlesEnabled } from '@/devtools/overrides';
import { modal } from '@/fsm/base';
import type { FsmClass } from '@/fsm/core';
import { getActiveFlow } from '@/fsm/selectors/activeFlow';
import { startFlow } from '@/fsm/startFlow';
import { ScreenConfigs, switchToTabOrPushToContainer } from '@/navigation';
import { openPage } from '@/navigation/openPage';
import { withProps } from '@/navigation/withProps';
import { parse } from '@/sdk/url';
import { isPageOfOurs } from './isPageOfOurs';
import { ownValue } from './ownValue';
import type { DeepLink } from './parseDeepLink';
import { CustomDeepLinkRoute } from './vocabulary';

type DeepLinkHandler = (deepLink: DeepLink, containerId: string) => unknown;

const logger = createNamedLogger('DeepLinks/routeCustomDeepLink');

const routeToWebView: DeepLinkHandler = ({ props: { url } }, containerId) => {
  // Ends quietly for a page that isn't ours. The link still counts as handled, since
  // routeCustomDeepLink returns true for a key it has found.
  if (!isPageOfOurs(url)) return;
  openPage(containerId, parse(String(url)).href, { disableEnvironmentRedirect: isForceProdContentArticlesEnabled() });
};

/**
 * A missing token becomes an empty string; String alone would send the word "undefined".
 */
const routeToEmailVerification: DeepLinkHandler = ({ props }) =>
  getStore().dispatch(verifyEmail(String(props.verify_token ?? '')));

const routeToCreditScore: DeepLinkHandler = (_deepLink, containerId) =>
  switchToTabOrPushToContainer(
    containerId,
    withProps(ScreenConfigs.Credit.Credit, {
      currentSegmentKey: CREDIT_SCREEN_SEGMENT_KEYS.CREDIT_SCORE_PROFILE,
      shouldForceRefreshCreditScoreProfile: true,
    }),
  );

/** Is the member in such a flow, or in a step of one? */
const isIn = (Flow: FsmClass) => {
  const flow = getActiveFlow(getStore().getState());
  // Two cases count: the active flow runs as a step inside Flow, or it is a Flow itself,
  // subclasses included. No active flow gives false.
  return !!flow && (flow.isEmbeddedBy(Flow) || flow instanceof Flow);
};

/** These start a flow. Who is in it already stays where they are, with what they have entered. */
const FLOWS: Readonly<Record<string, (containerId: string) => Promise<unknown>>> = {
  async [CustomDeepLinkRoute.TuActivation](containerId) {
    const { TuActivationFSM } = await import('@/features/tuActivation/flows/TuActivationFSM');
    // The check follows the import, so it sees the flow that is active once the module has loaded.
    if (isIn(TuActivationFSM)) return;
    await modal(TuActivationFSM).create({ containerId }).$performNextTransition();
  },
  async [CustomDeepLinkRoute.LinkAccount](containerId) {
    const { AccountLinkingFSM } = await import('@/features/accountLinking/flows/AccountLinkingFSM');
    if (isIn(AccountLinkingFSM)) return;
    await modal(AccountLinkingFSM).create({ containerId }).$performNextTransition();
  },
  async [CustomDeepLinkRoute.AddBills](containerId) {
    const [{ BaseBillsFSM }, { ModalBillsFSM }] = await Promise.all([
      import('@/features/bills/flows/BaseBillsFSM'),
      import('@/features/bills/flows/ModalBillsFSM'),
    ]);
    // Asks about BaseBillsFSM although a ModalBillsFSM is created below, so that being in another
    // flow derived from the base also counts.
    if (isIn(BaseBillsFSM)) return;
    await ModalBillsFSM.create({ containerId }).$start();
  },
  async [CustomDeepLinkRoute.BillsharkSetup](containerId) {
    const { BillsharkFSM } = await import('@/features/bills/flows/BillsharkFSM');
    if (isIn(BillsharkFSM)) return;
    await BillsharkFSM.create({ containerId }).$fastForward();
  },
  async [CustomDeepLinkRoute.LinkHome](containerId) {
    const { AddAHomeFSM } = await import('@/features/netWorth/flows/AddAHomeFSM');
    if (isIn(AddAHomeFSM)) return;
    await modal(AddAHomeFSM).create({ containerId }).$performNextTransition();
  },
};

const HANDLERS: Readonly<Record<string, DeepLinkHandler>> = {
  [CustomDeepLinkRoute.WebView]: routeToWebView,
  [CustomDeepLinkRoute.EmailVerification]: routeToEmailVerification,
  [CustomDeepLinkRoute.CreditScore]: routeToCreditScore,
  [CustomDeepLinkRoute.CreditScoreAlias]: routeToCreditScore,
};

/** Starts what the link asks for, if it is one of those that don't simply open a screen. */
export const routeCustomDeepLink = (deepLink: DeepLink, containerId: string) => {
  const start = ownValue(FLOWS, deepLink.screenKey);
  // Keys are compared as written: "creditScore" is found, "creditscore" isn't and is left to
  // generic routing. The wrapper around a flow ignores the arguments of the call below, as
  // startFlow already has the container.
  const handle = start ? () => startFlow(containerId, start) : ownValue(HANDLERS, deepLink.screenKey);
  if (!handle) return false;
  // Handlers may return something other than a promise, so the result is wrapped before catch is
  // attached.
  Promise.resolve(handle(deepLink, containerId)).catch((error) =>
    logger.error(`"${deepLink.screenKey}" failed`, error),
  );
  return true;
};
