/*
 * Draws the bank picker: a title, the search field and one body below them. The body is picked in
 * a fixed order: a spinner while a search or a selection is under way, then a retry line if the
 * caller passed onRetry, then search results for a non-empty query, and otherwise the popular
 * banks. The query and the data belong to the caller, so typing only calls back and the new state
 * returns through props. Taps in both lists go through the same wrapped handler.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImpressionContext } from '@/components/contexts';
import { useBusyPress } from '@/components/hooks';
import { SpinningImage } from '@/components/images/SpinningImage';
import { RetryLine } from '@/components/states/RetryLine';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { spinner } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import type { LinkingInstitution } from '../linkingRecords';
import { ContainerWithSecurityFooter } from '../shared/ContainerWithSecurityFooter';
import { InstitutionSearchField } from './InstitutionSearchField';
import type { IavFilters, SearchResult, TopInstitution } from './institutionSearch';
import { ProviderSearchResults } from './ProviderSearchResults';
import { TopAccountProviders } from './TopAccountProviders';

export interface ProvidersScreenProps extends IavFilters {
  /**
   * The third argument is added by this screen; the lists pass on just the institution and the
   * impression id of the pressed element.
   */
  onSelectProvider: (
    institution: LinkingInstitution,
    impressionId?: string,
    pageImpressionId?: string,
  ) => Promise<unknown>;
  /**
   * Handed to the results only when isUsedInOnboarding is true, so outside onboarding the empty
   * result offers no way to go on.
   */
  onSkipAccountLinking?: () => void;
  isUsedInOnboarding?: boolean;
  /** The member looks for a bank that they had linked before. */
  isMigrate?: boolean;
}

interface Props extends ProvidersScreenProps {
  /**
   * Null and '' both show the popular banks, because the body is chosen by truthiness.
   */
  query: string | null;
  onQueryChange: (query: string | null) => void;
  isSearching: boolean;
  /** Comes when the banks to show couldn't be loaded. */
  onRetry?: () => void;
  searchResults: readonly SearchResult[];
  /**
   * Drawn as given, so the caller has to apply the IAV filters first; the search results are
   * filtered further down instead.
   */
  topProviders: readonly TopInstitution[];
}

/**
 * What isn't named here (searchResults, isMigrate and the two IAV flags) stays in results and is
 * spread into ProviderSearchResults, so a prop pulled out of this list no longer reaches it by
 * itself.
 */
export function BaseProvidersScreen({
  query,
  onQueryChange,
  isSearching,
  onRetry,
  topProviders,
  onSelectProvider,
  onSkipAccountLinking,
  isUsedInOnboarding,
  ...results
}: Props) {
  const { isMigrate } = results;
  const pageImpressionId = useContext(ImpressionContext)?.impressionId;
  const [select, isSelecting] = useBusyPress((institution: LinkingInstitution, impressionId?: string) =>
    onSelectProvider(institution, impressionId, pageImpressionId),
  );

  // The order of the cases matters: when a retry for 'maple' sets isSearching, the spinner hides
  // the retry line even though onRetry is still there.
  return (
    <View style={ApplicationStyles.screen.container}>
      <TitleAndSubtitle
        title={t(isMigrate ? 'migrateYodleeToPlaidInstitutionSearchTitle' : 'whoDoYouBankWith')}
        subtitle={isMigrate ? t('migrateYodleeToPlaidInstitutionSearchSubtitle') : undefined}
        isUsedInOnboarding={isUsedInOnboarding}
        containerStyle={styles.heading}
      />
      <InstitutionSearchField query={query} onQueryChange={onQueryChange} />
      {isSearching || isSelecting ? (
        <SpinningImage image={spinner} loopDuration={1000} style={styles.spinner} />
      ) : onRetry ? (
        <RetryLine onRetry={onRetry} />
      ) : query ? (
        <ProviderSearchResults
          {...results}
          onSelectProvider={select}
          onSkipAccountLinking={isUsedInOnboarding ? onSkipAccountLinking : undefined}
        />
      ) : (
        <ContainerWithSecurityFooter>
          <TopAccountProviders topProviders={topProviders} onSelectProvider={select} />
        </ContainerWithSecurityFooter>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', marginHorizontal: Metrics.SPACING_MEDIUM },
  spinner: { alignSelf: 'center', margin: Metrics.SPACING_LARGE, tintColor: DesignTokens.colors.green },
});
