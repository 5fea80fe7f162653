/*
 * Draws one linked bank as a row in a list, with its logo, name and current state. Linking,
 * needing the member and being removed are worked out first, so that the row shows one consistent
 * state.
 */
import { Cell } from '@/components/cells/Cell';
import { AccountLogo, STATUS_ICONS } from '@/components/images/AccountLogo';
import { t } from '@/i18n';
import { DesignTokens } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { getProviderOverviewLogoById } from '../public/institutionLogos';
import { getIsPortalLinking, shouldRelinkPortal } from '../public/portalPredicates';

interface Props {
  portal: LinkingPortal & { isDeleting?: boolean | null };
  onPress: () => void;
}

export function PortalCell({ portal, onPress }: Props) {
  const isLinking = getIsPortalLinking(portal);
  // Linking takes precedence: a portal that is linking and also matches `shouldRelinkPortal` shows
  // the loading icon and no call to act.
  const needsMember = !isLinking && shouldRelinkPortal(portal);
  // Shown only when the portal isn't linking, as both texts share the detail slot.
  const removal = portal.isDeleting ? t('removing') : null;
  return (
    <Cell
      title={portal.marketplaceInstitution?.name ?? ''}
      leftComponent={
        <AccountLogo
          source={getProviderOverviewLogoById(portal.marketplaceInstitution, true)}
          showStatus={isLinking || needsMember}
          statusIcon={isLinking ? STATUS_ICONS.loading : STATUS_ICONS.error}
        />
      }
      subtitle={needsMember ? t('accountUserActionRequired') : null}
      detail={isLinking ? t('linking') : removal}
      detailColor={DesignTokens.colors['neutral-darker']}
      useRightArrow
      onPress={onPress}
    />
  );
}
