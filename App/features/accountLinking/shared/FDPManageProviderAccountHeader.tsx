/*
 * Shows a linked bank's logo and name, then the line with its last update, then a note while it is
 * being linked or deleted. The flags come from the caller and aren't exclusive: an error swaps the
 * update line for a status on the logo, yet the activity note can still appear. Being memoized, it
 * redraws only when a prop changes by shallow comparison.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import type { LinkingPortal } from '../linkingRecords';
import type { LogoSource } from '../public/institutionLogos';
import { FDPManageProviderAccountLastUpdate } from './FDPManageProviderAccountLastUpdate';

export interface ProviderAccountHeaderProps {
  logoSource: LogoSource;
  financialPortal: Pick<LinkingPortal, 'marketplaceInstitution'>;
  /**
   * Also hides the refresh button, since that is part of the update line.
   */
  accountIsInError?: boolean;
  accountIsDeleting?: boolean;
  accountIsLinking?: boolean;
  /**
   * Replaces the last update time and the button with a text for as long as it is true.
   */
  accountIsRefreshing?: boolean;
  accountIsRefreshable?: boolean;
  lastUpdateTime?: string | null;
  /**
   * A new function on each render of the parent defeats the memo here and in the update line.
   */
  onRefresh?: () => void;
}

/** A linked bank, and what is going on with it. */
export const FDPManageProviderAccountHeader = memo(function FDPManageProviderAccountHeader({
  logoSource,
  financialPortal,
  accountIsInError,
  accountIsDeleting,
  accountIsLinking,
  accountIsRefreshing,
  accountIsRefreshable,
  lastUpdateTime,
  onRefresh,
}: ProviderAccountHeaderProps) {
  // Deleting wins if both flags are set. The word becomes part of both the automation name and the
  // translation key, so renaming it here breaks the lookup of the text. If neither flag is set the
  // value is falsy and no note is drawn.
  const activity = accountIsDeleting ? 'Deleting' : accountIsLinking && 'Linking';
  return (
    <View style={styles.header}>
      <AccountLogo source={logoSource} logoSize={AccountLogoSizes.Medium} showStatus={accountIsInError} />
      <AppText automationNodeName="FDPManageProviderAccountProviderName" style={styles.name}>
        {financialPortal.marketplaceInstitution?.name}
      </AppText>
      {!accountIsInError && (
        <FDPManageProviderAccountLastUpdate
          lastUpdateTime={lastUpdateTime}
          isRefreshable={accountIsRefreshable}
          isRefreshing={accountIsRefreshing}
          onRefresh={onRefresh}
        />
      )}
      {activity && (
        <AppText
          automationNodeName={`FDPManageProviderAccountDetailsTitle${activity}`}
          accessibilityLiveRegion="polite"
          style={styles.activity}
        >
          {t(`FDPManageProviderAccountDetails${activity}`)}
        </AppText>
      )}
    </View>
  );
});

/**
 * As const keeps textAlign typed as 'center' rather than string, which the style types require
 * where it is spread.
 */
const text = { color: DesignTokens.colors['neutral-darkest'], textAlign: 'center' } as const;

const styles = StyleSheet.create({
  header: { alignItems: 'center', marginBottom: Metrics.SPACING_XL },
  name: { ...Fonts.style.titleSmall, ...text, marginTop: Metrics.SPACING_SMALL },
  activity: { ...Fonts.style.body, ...text, marginTop: Metrics.SPACING_XL },
});
