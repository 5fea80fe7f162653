/*
 * Draws a connected account from plain props, without fetching or storing anything itself. The
 * three state flags can be set together, so each part of the screen ranks them: the status text
 * picks one message, the time row empties while linking or deleting, and the controls appear only
 * where a handler was passed. The removal handler runs after a confirmation.
 */
import { type ComponentProps, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { AppText } from '@/components/text/AppText';
import { LastUpdatedLabel } from '@/components/text/LastUpdatedLabel';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { DEFAULT_OVERVIEW_PROVIDER_LOGO } from '../public/providerLogos';
import { confirmUnlink } from '../shared/confirmUnlink';
import { PortalResultLayout } from '../shared/PortalResultLayout';
import { RefreshButton } from '../shared/RefreshButton';

/**
 * The flags don't exclude each other. Texts that are left out fall back to standard ones where
 * they are used.
 */
interface Props {
  accountName: string;
  accountDescription?: string;
  /** In place of the standard logo. */
  accountLogo?: ReactNode;
  /**
   * Has no effect when accountLogo is given.
   */
  logoSource?: ComponentProps<typeof AccountLogo>['source'];
  accountLinkedText?: string;
  errorText?: string;
  isDeleting: boolean;
  isError: boolean;
  isLinking: boolean;
  isRefreshing?: boolean;
  lastUpdatedTime: ComponentProps<typeof LastUpdatedLabel>['lastUpdatedTime'];
  /** Each of the three handlers brings its control. */
  refreshAccount?: () => void;
  onPressFix?: () => void;
  onConfirmDelete?: () => void;
  fixText?: string;
  removeCtaText?: string;
  deleteAlertTitle?: string;
  deleteAlertDescription: string;
  deleteAlertConfirmText?: string;
}

/** One connected account: how it is doing, with the ways to refresh, fix and remove it. */
export const ManageAccount = memo(function ManageAccount(props: Props) {
  // The default logo stands in only for undefined, while accountLogo further down also gives way
  // when it is null.
  const { accountName, accountDescription, accountLogo, logoSource = DEFAULT_OVERVIEW_PROVIDER_LOGO } = props;
  const { isDeleting, isError, onPressFix, fixText = t('seeDetails') } = props;
  // The component is memoized with a shallow comparison, so a parent that passes new handler
  // functions on each render makes it render again.
  return (
    <PortalResultLayout actions={<RemoveLink {...props} />}>
      {accountLogo ?? <AccountLogo source={logoSource} logoSize={AccountLogoSizes.Medium} showStatus={isError} />}
      <AppText automationNodeName="AccountName" accessibilityRole="header" style={styles.name}>
        {accountName}
      </AppText>
      {accountDescription ? (
        <AppText automationNodeName="AccountDescription" style={styles.description}>
          {accountDescription}
        </AppText>
      ) : null}
      <UpdatedAt {...props} />
      <AppText automationNodeName="BodyContentLabel" accessibilityLiveRegion="polite" style={styles.status}>
        {getStatusText(props)}
      </AppText>
      {isError && onPressFix && !isDeleting && (
        <Link automationNodeName="FixAccountLink" onPress={onPressFix}>
          {fixText}
        </Link>
      )}
    </PortalResultLayout>
  );
});

/**
 * The order of the checks is the ranking. An account in error that is being deleted reads as being
 * removed, and one that is linking again reads as linking, not as failed.
 */
const getStatusText = ({
  accountName,
  accountLinkedText,
  errorText,
  isDeleting,
  isLinking,
  isError,
  isRefreshing,
}: Props) => {
  if (isDeleting) return t('removingAccount');
  if (isLinking) return t('linking');
  // Comes before the refresh check, so an error stays readable during a refresh.
  if (isError) return errorText ?? t('accountInErrorLong', { accountName });
  // During a refresh the text is empty, as the time label above is told of the refresh.
  return isRefreshing ? null : (accountLinkedText ?? t('accountLinked'));
};

function UpdatedAt({ isLinking, isDeleting, isRefreshing, lastUpdatedTime, refreshAccount }: Props) {
  // The empty view keeps the row's fixed height, so what lies below doesn't jump when linking or
  // deleting begins or ends.
  if (isLinking || isDeleting) return <View style={styles.updatedAt} />;
  // The button goes away during a refresh, so a second one can't be started from here meanwhile.
  return (
    <View style={styles.updatedAt}>
      <LastUpdatedLabel lastUpdatedTime={lastUpdatedTime} isRefreshingLong={isRefreshing} />
      {refreshAccount && !isRefreshing && <RefreshButton onPress={refreshAccount} />}
    </View>
  );
}

/**
 * Gets all props of ManageAccount; those not named here, among them the alert texts, end up in
 * texts.
 */
function RemoveLink({ accountName, isDeleting, onConfirmDelete, removeCtaText = t('unlinkAccount'), ...texts }: Props) {
  if (!onConfirmDelete) return null;
  // The press only opens the confirmation, which is handed onConfirmDelete to call. Alert texts
  // that weren't passed go along as undefined.
  const ask = () =>
    confirmUnlink({
      name: accountName,
      title: texts.deleteAlertTitle,
      message: texts.deleteAlertDescription,
      confirmText: texts.deleteAlertConfirmText,
      onConfirm: onConfirmDelete,
    });
  // During a deletion the link stays in place but disabled, so the removal can't be asked for
  // twice.
  return (
    <Link automationNodeName="RemoveCardLink" disabled={isDeleting} onPress={ask}>
      {removeCtaText}
    </Link>
  );
}

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  name: {
    ...Fonts.style.title,
    marginTop: Metrics.SPACING_SMALL,
    color: colors['neutral-darkest'],
    textAlign: 'center',
  },
  description: { ...Fonts.style.bodySmall, color: colors['neutral-darker'], textAlign: 'center' },
  updatedAt: { flexDirection: 'row', alignItems: 'center', height: Metrics.SPACING_XXXL },
  status: {
    ...Fonts.style.body,
    maxWidth: 240,
    marginTop: Metrics.SPACING_XL,
    marginBottom: Metrics.SPACING_SMALL,
    color: colors['neutral-darkest'],
    textAlign: 'center',
  },
});
