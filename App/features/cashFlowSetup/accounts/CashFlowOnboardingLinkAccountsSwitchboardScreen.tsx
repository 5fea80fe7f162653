/*
 * Lets the member review linked accounts, link more and finish the step. The store supplies the
 * account groups and three separate facts: how many provider accounts there are, whether any
 * account counts towards finishing, and whether a provider is still syncing. The first feeds the
 * header and the tracking; the other two decide the state of the button and the note beside it.
 */
import { getNumNonLoanAccounts, getProviderAccountsSyncing } from 'auth-tools/selectors';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { RaisedButton } from '@/components/forms';
import { AppText } from '@/components/text/AppText';
import { ACCOUNT_LINKING_CTA_LOCATIONS as LOCATIONS } from '@/constants/accountLinking';
import { AccountsList } from '@/features/netWorth/public/AccountsList';
import { t } from '@/i18n';
import { getNumProviderAccounts } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { asSetUpStep } from '../steps/asSetUpStep';
import { getOnboardingLinkAccountsAccountGroupsData } from './getOnboardingLinkAccountsAccountGroupsData';
import { SwitchboardHeader } from './SwitchboardHeader';

interface Props extends Pick<ComponentProps<typeof AccountsList>, 'onPressLinkAccount'> {
  onSubmit: () => void;
}

/** The accounts linked so far, by kind, each kind with a way to link more. */
export const CashFlowOnboardingLinkAccountsSwitchboardScreen = asSetUpStep(function Switchboard({
  onPressLinkAccount,
  onSubmit,
}: Props) {
  // The list is built from these groups, while the button has its own condition below, so rows in
  // the list don't by themselves enable it.
  const accountGroupsData = useSelector(getOnboardingLinkAccountsAccountGroupsData);
  const numProviderAccounts = useSelector((state: RootState) => getNumProviderAccounts(state));
  // Uses the count of getNumNonLoanAccounts, not numProviderAccounts. The header can therefore
  // report provider accounts while the button is still disabled.
  const hasAccounts = useMember(getNumNonLoanAccounts) > 0;
  // Matters only while hasAccounts is false: once the button is enabled the note disappears, even
  // if syncing goes on.
  const isBankBeingRead = useMember((identity) => getProviderAccountsSyncing(identity).length > 0);

  // Works in two steps: the location is fixed when the list is rendered, and the section arrives
  // with the press. The number sent is that of the account about to be linked, so with 2 provider
  // accounts it is 3.
  const trackLink =
    (ctaLocation: string) =>
    ({ sectionName }: { sectionName?: string }) =>
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.LINK_ACCOUNTS, {
        ctaLocation,
        nthYodleeAccount: numProviderAccounts + 1,
        section: sectionName,
      });

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <AccountsList
        accountGroupsData={accountGroupsData}
        onPressLinkAccount={onPressLinkAccount}
        onPressSectionHeaderLink={trackLink(LOCATIONS.CASH_FLOW_FTUE_ACCOUNTS_GROUP_SECTION_HEADER)}
        onPressSectionFooterLink={trackLink(LOCATIONS.CASH_FLOW_FTUE_ACCOUNTS_GROUP_SECTION_FOOTER)}
        ListHeaderComponent={<SwitchboardHeader hasProviderAccounts={numProviderAccounts > 0} />}
      />
      <RaisedButton
        enabled={hasAccounts}
        onPress={() => onSubmit()}
        SecondaryCta={!hasAccounts && isBankBeingRead && <BeingRead />}
      >
        {t('cashFlowOnboardingLinkAccountsCtaDone')}
      </RaisedButton>
    </View>
  );
});

/** Why the button can't be pressed yet. */
const BeingRead = () => (
  <AppText automationNodeName="BeingRead" accessibilityLiveRegion="polite" style={styles.beingRead}>
    {t('yodleeSuccessDescription')}
  </AppText>
);

const styles = StyleSheet.create({
  beingRead: {
    ...Fonts.style.bodySmall,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darkest'],
    textAlign: 'center',
  },
});
