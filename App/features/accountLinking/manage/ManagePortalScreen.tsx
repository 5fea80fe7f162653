/*
 * Shows one linked bank and connects its controls to refreshing, repairing and unlinking. The
 * portal comes from `useDisplayedPortal`, which may switch to a successor during a move, so the
 * actions use the id of the portal on display and not the one in the props. Removal runs through
 * `useDeletion`, and a repair through the account linking flow. When a portal that was on display
 * disappears, the screen leaves by itself.
 */
import { refreshProviderAccount } from 'auth-tools/actions';
import { useEffect } from 'react';
import { Navigation, type ScreenIds, useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { useDeletion } from '@/components/forms/useDeletion';
import { useLastKnown } from '@/components/hooks';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { modal, modalPush } from '@/fsm/base';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useAppDispatch } from '@/store/useAppDispatch';
import { AccountLinkingFSM } from '../flows/AccountLinkingFSM';
import { getProviderOverviewLogoById } from '../public/institutionLogos';
import { getIsPortalLinking, getIsPortalRefreshing, shouldRelinkPortal } from '../public/portalPredicates';
import { FullscreenLoadingSpinner } from '../shared/FullscreenLoadingSpinner';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { unlinkPortal } from '../shared/unlinkPortal';
import { FDPManageProviderAccount } from './FDPManageProviderAccount';
import { useDisplayedPortal } from './useDisplayedPortal';

const logger = createNamedLogger('ManagePortalScreen');

/** The member has been told by a toast. */
const logFailure = (error: unknown) => logger.warn('the portal was not changed', error);

/**
 * From a screen outside a modal, the flow gets a modal of its own and there is nothing to tidy up
 * afterwards. Inside a modal it is pushed onto the same container, and this function waits for its
 * end to bring the member back to the bank.
 */
const relink = async ({ containerId, screenId }: ScreenIds, providerId?: string) => {
  if (!Navigation.isModal(containerId)) {
    return modal(AccountLinkingFSM).create({ containerId, providerId }).$performNextTransition();
  }
  const flow = modalPush(AccountLinkingFSM).create({ containerId, providerId });
  // Not awaited, so that the wait for the flow's end begins right after its first step is set off.
  flow.$performNextTransition();
  // In a modal that isn't its own, the flow leaves its screens standing.
  const end = await flow.whileActive();
  // After a dismissal there is no stack left to return to; with any other end, the flow's screens
  // are popped down to this one.
  if (end.name !== 'NAVIGATION_DISMISS') await Navigation.popTo(containerId, { screenId });
};

/**
 * The event is tracked only once the removal has resolved. A rejection skips it and passes on to
 * `useDeletion`.
 */
const unlink = async (portal: ReturnType<typeof useDisplayedPortal>) => {
  if (!portal) return;
  const { id: providerAccountStateId, marketplaceInstitution } = portal;
  await unlinkPortal(providerAccountStateId);
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.DELETED_PROVIDER_ACCOUNT, {
    providerName: marketplaceInstitution?.name ?? '',
    providerAccountStateId,
  });
};

/** One linked bank, to refresh, repair or unlink. */
export function ManagePortalScreen({ financialPortalId }: { financialPortalId?: string }) {
  const screen = useScreen();
  const dispatch = useAppDispatch();
  const leave = useLeaveScreen();
  const displayed = useDisplayedPortal(financialPortalId);
  // `send` closes over `displayed`, so after a move it is the successor that gets unlinked.
  const { thing: portal, remove } = useDeletion(displayed, { send: () => unlink(displayed) });

  // A repair that started here may have ended with the bank unlinked.
  const hasVanished = !!useLastKnown(displayed) && !portal;
  // Two cases have no portal. Before the first load none has been known, so the spinner stays;
  // once one has been displayed, its absence means that it is gone, and the screen leaves.
  useEffect(() => {
    if (hasVanished) leave();
  }, [hasVanished, leave]);

  // Without an id the query is skipped and nothing would ever arrive, so this shows a failure
  // instead of an endless spinner. Both early returns stand below the hooks, which must run on
  // every render.
  if (!financialPortalId) return <LoadFailureMessage />;
  if (!portal) return <FullscreenLoadingSpinner />;

  const { id: providerAccountStateId, marketplaceInstitution: institution } = portal;
  return (
    <InstitutionImpression
      entityName="institution_linked_relink"
      institution={institution ?? {}}
      source="plaid"
      state={portal.authState}
      errorCode={portal.errorMessage}
    >
      <FDPManageProviderAccount
        financialPortal={portal}
        logoSource={getProviderOverviewLogoById(institution, true)}
        lastUpdateTime={portal.lastRefreshedAt}
        accountIsInError={shouldRelinkPortal(portal)}
        accountIsLinking={getIsPortalLinking(portal)}
        accountIsDeleting={!!portal.isDeleting}
        accountIsRefreshable={portal.primarySource === 'YODLEE'}
        accountIsRefreshing={getIsPortalRefreshing(portal)}
        onRefresh={() => dispatch(refreshProviderAccount({ providerAccountStateId })).catch(logFailure)}
        onDelete={remove}
        onRelink={() => relink(screen, institution?.id).catch(logFailure)}
        onDismiss={leave}
      />
    </InstitutionImpression>
  );
}
