/*
 * Lists the accounts of one type that the member could link, each with a way to dismiss it, and
 * ends with a row that starts the linking flow. The texts depend on whether the member has
 * accounts already and on how many of the institutions have a name. Impressions are sent at two
 * levels, for the section and for each row, with the same section fields. A dismissal goes to the
 * store, and the section keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { modal } from '@/fsm/base';
import { useStartFlow } from '@/fsm/useStartFlow';
import { genericCreditCard, genericLoan } from '@/Images/institutions';
import { t } from '@/i18n';
import { dismissLinkingSuggestion } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getLinkingOpportunityKey, type LinkingOpportunity } from '../public/linkingOpportunities';
import { trackLinkAccounts } from '../tracking';
import { AccountsListLinkingOpportunityRow } from './AccountsListLinkingOpportunityRow';
import { LinkAnotherRow } from './LinkAnotherRow';

/**
 * `shortTitle` and `fullTitle` are translation keys: the short one goes into the titles, the full
 * one into the link. `logo` is for institutions without a picture, and `sectionName` is used for
 * analytics alone.
 */
const GROUPS = {
  CREDIT_CARDS: { shortTitle: 'card', fullTitle: 'creditCard', logo: genericCreditCard, sectionName: 'credit_card' },
  LOANS: { shortTitle: 'loan', fullTitle: 'loan', logo: genericLoan, sectionName: 'loans' },
} as const;

interface Props {
  linkingOpportunities: readonly LinkingOpportunity[];
  type: keyof typeof GROUPS;
  index: number;
  sectionIndex: number;
  hasAccounts: boolean;
}

const startChainLinking = async (containerId: string) => {
  // Tracked before the import, so the press counts even if the flow fails to load.
  trackLinkAccounts('NET_WORTH_GHOST_CTA_ITERATION');
  // Imported on demand, so the flow isn't loaded just because the list is shown.
  const { ChainAccountLinkingFSM } = await import('@/features/accountLinking/flows/ChainAccountLinkingFSM');
  modal(ChainAccountLinkingFSM).create({ containerId, shouldSkipFinished: true }).$performNextTransition();
};

/** Cards or loans that the credit report shows and the member hasn't linked. */
export function AccountsListLinkingOpportunitiesSection({
  linkingOpportunities,
  type,
  index,
  sectionIndex,
  hasAccounts,
}: Props) {
  const dispatch = useAppDispatch();
  const startFlow = useStartFlow();
  const { shortTitle, fullTitle, logo, sectionName } = GROUPS[type];
  const opportunity = t(shortTitle).toLowerCase();
  // With two names among three opportunities this is 2, which gives "mixed_clean_names" and the
  // title with "Some". With three names it is "all_clean_names". With none, the payload says
  // "no_clean_names" whatever `cleanNames` holds, and the title has "No".
  const namedCount = linkingOpportunities.filter((one) => one.institutionCanonicalName).length;
  const cleanNames = namedCount === linkingOpportunities.length ? 'all_clean_names' : 'mixed_clean_names';
  // The title of the rows without a name; the others show the name itself. `as const` keeps the
  // exact keys in the type, so that `t` can check them.
  const unnamedTitle = `accountsListLinkingOpportunityRowTitle${namedCount ? 'Some' : 'No'}CleanNames` as const;
  const variant = hasAccounts ? 'WithAccounts' : 'NoAccounts';
  const place = { section_name: sectionName, section_position: sectionIndex };

  return (
    <ImpressionWrapper
      eventType="ghost_account_linking_cta_impression"
      entityName="ghost_account_linking_cta"
      payload={{
        ...place,
        element_position: index,
        additional_attributes: { clean_institution_names: namedCount ? cleanNames : 'no_clean_names' },
      }}
      shouldFlexContainer={false}
    >
      <AppText style={styles.title}>
        {t(`accountsListLinkingOpportunitySectionTitle${variant}`, { opportunity })}
      </AppText>
      {linkingOpportunities.map((one, position) => {
        // A row with a name is reported as one account, a row without as the number it stands for.
        // The position stands in for a missing name in the key, which keeps unnamed rows of one
        // institution apart.
        const { institutionCanonicalName: name, institutionLogoUrl: uri, numberOfAccounts: count } = one;
        return (
          <ImpressionWrapper
            key={`${one.institutionCanonicalId}/${name ?? position}`}
            eventType="ghost_account_impression"
            entityName="ghost_net_worth_account_tile"
            payload={{
              ...place,
              element_position: position,
              additional_attributes: { institution_name: name, number_of_loans_or_accounts: name ? 1 : count },
            }}
            shouldFlexContainer={false}
          >
            <AccountsListLinkingOpportunityRow
              title={name || t(unnamedTitle, { count, opportunity })}
              logo={uri ? { uri } : logo}
              opportunityKey={getLinkingOpportunityKey(one, type)}
              analyticsAccountType={sectionName}
              onDismiss={(key) => dispatch(dismissLinkingSuggestion(key))}
            />
          </ImpressionWrapper>
        );
      })}
      <LinkAnotherRow
        text={t(`accountsListLinkingOpportunitySectionLink${variant}`, { opportunity: t(fullTitle).toLowerCase() })}
        onPress={() => startFlow(startChainLinking)}
      />
    </ImpressionWrapper>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Fonts.style.bodyXs,
    color: DesignTokens.colors['neutral-darker'],
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_SMALL,
  },
});
