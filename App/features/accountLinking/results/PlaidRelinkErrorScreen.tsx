/*
 * Asks the member to relink a portal whose connection has failed, or to unlink it. The portal
 * supplies both the header and the institution that the impression reports, while the decision
 * goes back to the caller through the two callbacks. Nothing is relinked or removed here.
 */
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { SafeArea } from '@/components/layout/SafeArea';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { PortalHeader } from '../shared/PortalHeader';
import { PortalResultLayout } from '../shared/PortalResultLayout';

interface Props {
  /** Missing when a link has opened the screen; the flow always has one. */
  financialPortal?: LinkingPortal | null;
  onConfirm: () => void;
  /**
   * Called straight from the press, without a question in between, so a confirmation is up to the
   * caller.
   */
  onUnlink: () => void;
}

export function PlaidRelinkErrorScreen({ financialPortal, onConfirm, onUnlink }: Props) {
  // Returns before the impression is rendered, so opening the screen without a portal doesn't
  // report a relink error.
  if (!financialPortal) return <LoadFailureMessage />;

  // A portal can lack its institution; the empty object keeps the impression and the buttons on
  // screen in that case.
  const institution = financialPortal.marketplaceInstitution ?? {};
  return (
    <InstitutionImpression
      entityName="institution_linked_relink"
      institution={institution}
      source="plaid"
      state="error"
    >
      <SafeArea vertical={Metrics.SPACING_MEDIUM}>
        <PortalResultLayout
          actions={
            <>
              <Button automationNodeName="RelinkAccount" onPress={onConfirm}>
                {t('plaidRelinkErrorRelinkButton')}
              </Button>
              <Link onPress={onUnlink}>{t('FDPManageProviderAccountDeletePrompt')}</Link>
            </>
          }
        >
          <PortalHeader financialPortal={financialPortal} />
          <TitleSubtitleView title={t('plaidRelinkErrorTitle')} subtitle={t('plaidRelinkErrorSubtitle')} />
        </PortalResultLayout>
      </SafeArea>
    </InstitutionImpression>
  );
}
