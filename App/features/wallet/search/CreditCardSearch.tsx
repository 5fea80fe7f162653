/*
 * Joins the search bar to one of two lists. Text from the bar reaches submit, which stores it as
 * the keyword, and a keyword that is not empty starts the query. The choice of list follows from
 * the keyword and the state of that query, and the selection props pass unchanged to whichever
 * list is shown.
 */
import { useGetPopularCards } from 'play-your-cards-right/useGetPopularCards';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { analytics } from '@/analytics';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { useCreditCardsAutocompleteQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { SEARCH_FORM } from '../trackCardChoice';
import type { CardOffer } from './CardOffer';
import { CreditCardSearchBar } from './CreditCardSearchBar';
import { PlayYourCardsRightSearchResults } from './PlayYourCardsRightSearchResults';

interface Props {
  isSelected: (offer: CardOffer) => boolean;
  onToggleOffer: (offer: CardOffer) => void;
  disabled?: boolean;
}

/** Finds cards by their names. Until something is found it offers the popular ones. */
export function CreditCardSearch(selection: Props) {
  const [keyword, setKeyword] = useState('');
  const popular = useGetPopularCards();
  // An empty keyword skips the request, so clearing the text brings back the popular cards.
  // notifyOnNetworkStatusChange makes a retry through refetch show up as loading too.
  const search = useCreditCardsAutocompleteQuery({
    variables: { keyword, namedQuery: 'pycr_autocomplete_credit_cards', limit: 50 },
    skip: !keyword,
    notifyOnNetworkStatusChange: true,
  });
  // True only while there is nothing to show yet. For "visa" it is true until the answer comes,
  // with the popular cards still on screen; then the results replace them. If the request fails,
  // loading ends without data, and the results list offers a retry.
  const isWaiting = search.loading && !search.data;

  const submit = (text: string) => {
    setKeyword(text);
    analytics.track('know_my_wallet_card_identification_search_updated', {
      form_name: SEARCH_FORM,
      was_prefilled: false,
      value_s: text,
    });
  };

  // The two keys make React mount a fresh list on each switch, so the scroll position of one is
  // not carried into the other.
  return (
    <>
      <CreditCardSearchBar onSubmitSearch={submit} isLoading={isWaiting} />
      <AdvertiserDisclosureWithImpression style={styles.disclosure} />
      {keyword && !isWaiting ? (
        <PlayYourCardsRightSearchResults
          {...selection}
          key="results"
          title={t('PYCRSearchResults')}
          creditCardOffers={search.data?.creditCardOffersByKeyword?.offers}
          onRetry={search.refetch}
        />
      ) : (
        <PlayYourCardsRightSearchResults
          {...selection}
          key="popular"
          title={t('PYCRPopularOffers')}
          creditCardOffers={popular.data?.popularCards?.offers}
          isLoading={popular.loading}
          onRetry={popular.refetch}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  disclosure: {
    ...ApplicationStyles.screen.borderBottom,
    alignItems: 'flex-start',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingBottom: Metrics.SPACING_XS,
  },
});
