/*
 * Draws one account logo under another, to compare the status icons and sizes side by side. The
 * source stays the same throughout, so whatever differs between two of them comes from the other
 * properties.
 */
import { StyleSheet, View } from 'react-native';
import { AccountLogo, AccountLogoSizes, STATUS_ICONS } from '@/components/images/AccountLogo';
import { getAccountOverviewLogo } from '@/features/accountLinking/public/institutionLogos';
import { Metrics } from '@/theme';

export function AccountLogoExample() {
  const source = getAccountOverviewLogo();
  return (
    <View style={styles.column}>
      <AccountLogo source={source} showStatus />
      <AccountLogo source={source} />
      <AccountLogo source={source} showStatus statusIcon={STATUS_ICONS.error} />
      <AccountLogo source={source} showStatus statusIcon={STATUS_ICONS.check} />
      <AccountLogo source={source} showStatus statusIcon={STATUS_ICONS.loading} />
      <AccountLogo source={source} showStatus logoSize={AccountLogoSizes.XS} />
      <AccountLogo source={source} showStatus logoSize={AccountLogoSizes.Tiny} />
      <AccountLogo source={source} showStatus logoSize={AccountLogoSizes.Small} />
    </View>
  );
}
AccountLogoExample.displayName = 'Account Logo';

const styles = StyleSheet.create({ column: { gap: Metrics.SPACING_MEDIUM, padding: Metrics.SPACING_MEDIUM } });
