/*
 * Filters the found institutions by the IAV flags and lists what is left, each row inside an
 * impression that carries its place in the list. If nothing is left, the message about a missing
 * bank takes over; otherwise a link to request a bank stays below the list. A press hands the
 * institution and the row's impression id to the caller.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { Cell } from '@/components/cells/Cell';
import { AccountLogo, AccountLogoSizes } from '@/components/images/AccountLogo';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { getFDPInstitutionLogoByPortal } from '../public/institutionLogos';
import {
  type IavFilters,
  passesIavFilters,
  SEARCH_LIMIT,
  type SearchResult,
  type SelectInstitution,
} from './institutionSearch';
import { NoSearchResults } from './NoSearchResults';
import { requestBankByMail } from './requestBankByMail';
import { SearchImpression } from './SearchImpression';

interface Props extends IavFilters {
  searchResults: readonly SearchResult[];
  limit?: number;
  isMigrate?: boolean;
  onSelectProvider: SelectInstitution;
  onSkipAccountLinking?: () => void;
}

export function ProviderSearchResults({
  searchResults,
  limit = SEARCH_LIMIT,
  isMigrate,
  onSelectProvider,
  onSkipAccountLinking,
  ...filters
}: Props) {
  // Filters before the cut to limit, so dropped institutions don't use up rows: of 60 results with
  // 15 filtered out, 45 are shown, whereas cutting to 50 first could leave as few as 35. A null
  // iav_enabled fails its filter, while a null iav_admin_deactivated passes.
  const results = searchResults.filter((one) => passesIavFilters(filters, one.iav_enabled, one.iav_admin_deactivated));
  // Also reached when the server found banks but the filters removed them all.
  if (results.length === 0)
    return <NoSearchResults isMigrate={isMigrate} onSkipAccountLinking={onSkipAccountLinking} />;

  // With taps persisting as "handled", a row can be pressed while the keyboard is open; by default
  // the first tap would just close the keyboard.
  return (
    <>
      <FlatList
        data={results.slice(0, limit)}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item, index }) => (
          <SearchImpression institution={item} displayType="search_result" position={index}>
            <Cell
              automationNodeName={`ProviderCell-${item.name}`}
              title={item.name ?? ''}
              titleNumberOfLines={null}
              subtitle={item.loginUrl}
              subtitleNumberOfLines={1}
              leftComponent={
                <AccountLogo source={getFDPInstitutionLogoByPortal(item)} logoSize={AccountLogoSizes.Small} />
              }
              hasBorderBottom
              onPress={(impressionId) => onSelectProvider(item, impressionId)}
            />
          </SearchImpression>
        )}
      />
      <Link onPress={requestBankByMail} style={styles.request}>
        {t('cantFindYourBank')}
      </Link>
    </>
  );
}

const styles = StyleSheet.create({ request: { marginVertical: Metrics.SPACING_MEDIUM } });
