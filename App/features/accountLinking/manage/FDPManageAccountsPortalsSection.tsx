/*
 * Shows a row for each of the member's connected institutions and, below them, one that links
 * another. Pressing an institution leads either into the linking flow, to repair its connection,
 * or to its own screen, depending on the portal's state. The last row starts the same flow without
 * a portal. Rows report impressions under one shared entity name.
 */
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { Section } from '@/components/layout/Section';
import { ACCOUNT_LINKING_CTA_LOCATIONS } from '@/constants/accountLinking';
import { modal } from '@/fsm/base';
import { useGetFinancialPortalsForManageAccountsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens } from '@/theme';
import { AccountLinkingFSM } from '../flows/AccountLinkingFSM';
import type { LinkingPortal } from '../linkingRecords';
import { getIsPortalLinking, shouldRelinkPortal } from '../public/portalPredicates';
import { InstitutionImpression } from '../shared/InstitutionImpression';
import { PortalCell } from './PortalCell';

const ENTITY_NAME = 'manage_accounts_linking';

export function FDPManageAccountsPortalsSection() {
  const { containerId } = useScreen();
  const { push } = useNavigate();
  // Partial data from the cache is rendered before the full answer is in, so fields of a portal
  // may still be missing; the rows below read them with optional chaining and fallbacks.
  const { data } = useGetFinancialPortalsForManageAccountsQuery({ returnPartialData: true });
  const portals = data?._financialPortals ?? [];

  // With a portal the flow is about that connection; without one it starts on a new one.
  const startLinking = (financialPortal?: LinkingPortal) =>
    modal(AccountLinkingFSM).create({ containerId, financialPortal }).$performNextTransition();

  // A portal that should be relinked but is already linking goes to its own screen, so that a
  // press doesn't start a second linking on top of the first.
  const open = (portal: LinkingPortal) => {
    if (shouldRelinkPortal(portal) && !getIsPortalLinking(portal)) startLinking(portal);
    else push(withProps(ScreenConfigs.FinancialData.ManagePortal, { financialPortalId: portal.id }));
  };
  const linkAnother = () => {
    // Sent before the flow starts, so the number counts the account about to be linked: with two
    // portals listed it is 3, and with none, or before any data is there, it is 1.
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
      ctaLocation: ACCOUNT_LINKING_CTA_LOCATIONS.MANAGE_ACCOUNTS_ROW,
      nthYodleeAccount: portals.length + 1,
    });
    // Calls it with no argument on purpose: as a press handler itself, startLinking could take the
    // press event for a portal.
    startLinking();
  };

  // The position is the index in the query's order, starting at 0. The closing row stays when the
  // list is empty and then asks for a first account instead of another.
  return (
    <Section label={t('financialAccountsSectionLabel')} hasBottomBorder={false}>
      {portals.map((portal, position) => (
        <InstitutionImpression
          key={portal.id}
          entityName={ENTITY_NAME}
          institution={portal.marketplaceInstitution ?? {}}
          position={position}
          displayType="account_row"
          source={portal.primarySource?.toLowerCase()}
          state={portal.authState?.toLowerCase()}
          errorCode={portal.errorMessage}
        >
          <PortalCell portal={portal} onPress={() => open(portal)} />
        </InstitutionImpression>
      ))}
      <ImpressionWrapper entityName={ENTITY_NAME} eventType="link_an_account_impression">
        <Cell
          title={t(
            portals.length
              ? 'manageAccountsLinkAnotherAccountYodleePrompt'
              : 'manageAccountsLinkFirstAccountYodleePrompt',
          )}
          titleColor={DesignTokens.colors.blue}
          onPress={linkAnother}
        />
      </ImpressionWrapper>
    </Section>
  );
}
