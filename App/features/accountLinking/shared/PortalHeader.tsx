/*
 * Heads a screen with the bank's logo and name, and marks the logo when the connection needs
 * attention.
 */
import { StyleSheet, View } from 'react-native';
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import { getProviderOverviewLogoById } from '../public/institutionLogos';
import { shouldRelinkPortal } from '../public/portalPredicates';

interface Props {
  /**
   * Just the two fields that are read here, so a partly loaded portal will do.
   */
  financialPortal: Pick<LinkingPortal, 'authState' | 'marketplaceInstitution'> | null | undefined;
}

/** Logo and name of the bank that a screen is about, if it knows one. */
export function PortalHeader({ financialPortal: portal }: Props) {
  // Covers both a missing portal and a portal without an institution; the code below relies on the
  // two being present.
  if (!portal?.marketplaceInstitution) return null;
  // The status mark shows for a portal still in INIT as well as for one that has to be linked
  // again.
  return (
    <View style={styles.header}>
      <AccountLogo
        source={getProviderOverviewLogoById(portal.marketplaceInstitution, true)}
        logoSize={AccountLogoSizes.Medium}
        showStatus={portal.authState === 'INIT' || shouldRelinkPortal(portal)}
      />
      <AppText automationNodeName="PortalName" style={styles.name}>
        {portal.marketplaceInstitution.name}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  name: {
    ...Fonts.style.titleSmall,
    marginTop: Metrics.SPACING_SMALL,
    marginBottom: Metrics.SPACING_LARGE,
    color: DesignTokens.colors['neutral-darkest'],
    textAlign: 'center',
  },
});
