/*
 * Two endings for a link that led to a portal the member already has: one asks to relink it
 * because it is in error, the other offers a different account because it works. Both leave
 * loading the portal and the layout to `PortalResult`, and pass it a wrapper that reports the
 * impression.
 */
import type { ReactNode } from 'react';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { t } from '@/i18n';
import type { LinkingInstitution } from '../linkingRecords';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { PortalResult } from './PortalResult';

/**
 * Takes the fixed part first and returns the callback that `PortalResult` calls on each render.
 * Until the query brings an institution the content stays bare, so no impression goes out without
 * one. When it arrives the wrapper is added around the content, and React mounts that content
 * anew.
 */
const impression =
  (entityName: string, state: string) => (content: ReactNode, institution?: LinkingInstitution | null) =>
    institution ? (
      <InstitutionImpression entityName={entityName} institution={institution} source="plaid" state={state}>
        {content}
      </InstitutionImpression>
    ) : (
      content
    );

export function DuplicatePortalInErrorScreen({ portalId, onConfirm }: { portalId?: string; onConfirm: () => void }) {
  return (
    <PortalResult
      portalId={portalId}
      title={t('duplicatePortalInErrorRelinkTitle')}
      subtitle={t('duplicatePortalInErrorRelinkSubtitle')}
      withImpression={impression('institution_linked_relink', 'error')}
    >
      <Button automationNodeName="RelinkAccount" onPress={onConfirm}>
        {t('duplicatePortalInErrorRelinkPrompt')}
      </Button>
    </PortalResult>
  );
}

interface AuthenticatedProps {
  portalId?: string;
  onLinkDifferentAccount: () => void;
  onClose: () => void;
}

export function DuplicateAuthenticatedPortalScreen({ portalId, onLinkDifferentAccount, onClose }: AuthenticatedProps) {
  return (
    <PortalResult
      portalId={portalId}
      title={t('duplicatePortalErrorTitle')}
      subtitle={t('duplicatePortalErrorSubtitle')}
      withImpression={impression('institution_linked', 'active')}
    >
      <Button automationNodeName="LinkAnotherAccount" onPress={onLinkDifferentAccount}>
        {t('FDPLinkFlowLinkDifferentAccount')}
      </Button>
      <Link automationNodeName="Close" onPress={onClose}>
        {t('close')}
      </Link>
    </PortalResult>
  );
}
