/*
 * Turns a linked account into the props of the shared details header. The account's portal
 * provides the institution's name and the error and refresh states, and the picture comes from the
 * card, the institution or the hidden state. The refresh itself is left to the caller's callback.
 */
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { getAccountDisplayName } from '@/features/accountLinking/public/accountDisplay';
import { getProviderOverviewLogoById } from '@/features/accountLinking/public/institutionLogos';
import { shouldRelinkPortal } from '@/features/accountLinking/public/portalPredicates';
import { hiddenAccount } from '@/Images/accounts';
import { AccountDetailsHeaderOverview } from '../public/AccountDetailsHeaderOverview';
import type { LinkedAccount } from './describeAccount';

interface Props {
  account: LinkedAccount;
  /** From the net worth, or everywhere. */
  isHidden: boolean;
  /**
   * Not enough by itself: the button also stays away while the portal refreshes automatically.
   * Left out, it counts as false.
   */
  refreshEnabled?: boolean;
  refreshAccount?: () => void;
}

/** Which account this is, and how its connection is doing. */
export function FDPAccountDetailsOverview({ account, isHidden, refreshEnabled, refreshAccount }: Props) {
  const { financialPortal: portal, _walletCard } = account;
  const isInError = shouldRelinkPortal(portal);
  const isRefreshing = !!portal?.isAutoRefreshing;
  const cardPicture = _walletCard?.offer?.image?.source;
  // The picture of a matched wallet card wins over the institution's logo. Neither is shown for a
  // hidden account, where the hiddenAccount image replaces them.
  const logo = cardPicture ? { uri: cardPicture } : getProviderOverviewLogoById(portal?.marketplaceInstitution, true);

  return (
    <AccountDetailsHeaderOverview
      IconComponent={
        <AccountLogo
          source={isHidden ? hiddenAccount : logo}
          logoSize={AccountLogoSizes.Medium}
          showStatus={isInError}
        />
      }
      title={getAccountDisplayName(account) ?? ''}
      subtitle={portal?.marketplaceInstitution?.name}
      lastUpdatedTime={account.updatedAt}
      isRefreshing={isRefreshing}
      shouldShowError={isInError}
      shouldShowRefreshButton={!!refreshEnabled && !isRefreshing}
      refreshAccount={refreshAccount}
    />
  );
}
