/*
 * Collects a home address, asks the server for its value and sends the member on according to the
 * answer. The form starts from the address the caller passes or from the cached credit report, and
 * submit hands what was entered to lookUp. A result, a choice of homes or an error for another
 * step goes into homeValueResultVar before the flow callback runs, so that the next step finds it
 * there. Errors that can be mended here stay on the screen as inline text.
 */
import {
  getIsHomeValueNoResultError,
  getIsInlineDuplicateAddressError,
  getIsInlineInputError,
} from 'net-worth/homeValueResults';
import { useState } from 'react';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { useMount, useOnce } from '@/components/hooks';
import { NetWorthAddressScreenPageState } from '@/constants/netWorth';
import { AddressScreen } from '@/features/tuActivation/public/AddressScreen';
import type { AddressDraft } from '@/features/tuActivation/public/addressForm';
import { getApolloClient } from '@/graphql/client';
import {
  FetchNetWorthHomeValueResultWithPossibilitiesByAddressDocument,
  HomeAssetsAddHomeAddressDocument,
  TuCreditReportIdentityProfileAddAHomeAddressDocument,
} from '@/graphql/generated/operations';
import type { NetWorthHomeValueResultAddressInput } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import { getHomeErrorImpression, NET_WORTH_EVENTS } from '../tracking';

const logger = createNamedLogger('netWorth/AddAHomeAddressScreen');
const { VIEWED_PAGE, VIEW_HOME_VALUE_START, VIEW_HOME_VALUE_FAILURE } = NET_WORTH_EVENTS.HOME_VALUE.ADDRESS;

const AddAHomeAddressPageState = { Search: 'search', AddressFields: 'address_fields' } as const;

/** What the member can mend on this screen. */
const INLINE_ERRORS = [
  {
    matches: getIsInlineInputError,
    text: 'netWorthHomeValueResultErrorValueNotFound',
    analyticsMessage: 'cant_find_home_value_inline',
  },
  {
    matches: getIsInlineDuplicateAddressError,
    text: 'netWorthHomeValueResultErrorDuplicateAddress',
    analyticsMessage: 'dupe_address_inline',
  },
] as const;

/** Where the credit report says the member lives, unless they have added a home already. */
const readOwnAddress = (): AddressDraft | undefined => {
  const client = getApolloClient();
  // readQuery looks only in the cache. When the list of homes is not there, this counts as no
  // homes and the prefill goes ahead.
  if (client.readQuery({ query: HomeAssetsAddHomeAddressDocument })?._netWorthHomeAssets.length) return undefined;
  const address = client.readQuery({ query: TuCreditReportIdentityProfileAddAHomeAddressDocument })
    ?.tuCreditReportIdentityProfile?.currentAddress;
  if (!address) return undefined;
  return {
    street: address.addressLine1,
    unit: address.addressLine2,
    city: address.city,
    addressState: address.state,
    zip: address.zipCode,
  };
};

/** Null when the request failed. */
const lookUp = async (address: NetWorthHomeValueResultAddressInput) => {
  try {
    const { data } = await getApolloClient().query({
      query: FetchNetWorthHomeValueResultWithPossibilitiesByAddressDocument,
      variables: { address },
      fetchPolicy: 'no-cache',
    });
    // The empty object keeps an answer without a result apart from null, which submit takes for a
    // failed request.
    return data.netWorthHomeValueResultWithPossibilitiesByAddress ?? {};
  } catch (error) {
    logger.log('the address was not looked up', error);
    return null;
  }
};

interface Props {
  initialAddressFormData?: AddressDraft;
  /** False once the member has left this step. */
  getIsCurrent: () => boolean;
  onSubmitSuccess: () => void;
  /**
   * Several homes may be meant. They are in homeValueResultVar, together with the address that was
   * asked for.
   */
  onSubmitPossibilities: () => void;
  /**
   * There is no estimate for the address, so the member may give a value by hand.
   */
  onSubmitSelfReport: () => void;
  onSubmitError: () => void;
}

/** Asks where the home stands, and has the server estimate it. */
export function AddAHomeAddressScreen({ initialAddressFormData, getIsCurrent, ...flow }: Props) {
  // The address from the caller wins over the credit report. It is settled once, so later changes
  // in the cache do not replace what the member is editing.
  const prefill = useOnce(() => initialAddressFormData ?? readOwnAddress());
  // With an address to start from, the screen opens on the filled-in fields instead of the search.
  const [isSearch, setSearch] = useState(!prefill);
  const [isLoading, setLoading] = useState(false);
  const [inlineError, setInlineError] = useState<(typeof INLINE_ERRORS)[number]>();
  useMount(() => {
    const { TUPrefill, NoTUPrefill } = NetWorthAddressScreenPageState;
    trackLegacyAmplitudeEvent(VIEWED_PAGE, { pageState: prefill ? TUPrefill : NoTUPrefill });
  });

  const submit = async (addressLine1: string, city: string, state: string, zipCode: string, addressLine2?: string) => {
    trackLegacyAmplitudeEvent(VIEW_HOME_VALUE_START);
    const addressInput = { addressLine1, addressLine2, city, state, zipCode };
    setLoading(true);
    // lookUp turns a failure into null and does not throw, so the loading state is taken back in
    // either case.
    const answer = await lookUp(addressInput);
    setLoading(false);
    // The member may have left during the request. Returning before homeValueResultVar is written
    // keeps a late answer from replacing newer data or moving the flow.
    if (!getIsCurrent()) return;

    const found = answer?.data;
    const errorType = answer?.error?.errorType;
    const inline = INLINE_ERRORS.find(({ matches }) => matches(errorType));
    // This comes first because the `in` check also narrows the type: after it, `found` is a single
    // result whose value can be read.
    if (found && 'possibilities' in found) {
      homeValueResultVar({ possibilities: found.possibilities, addressInput });
      flow.onSubmitPossibilities();
    } else if (found?.value != null) {
      // The check is against null, so an estimate of 0 still counts as a result.
      homeValueResultVar({ result: found });
      flow.onSubmitSuccess();
    } else if (inline) {
      trackLegacyAmplitudeEvent(VIEW_HOME_VALUE_FAILURE, { errorType });
      // No flow callback runs here. The text stays until the member changes the form or switches
      // between search and fields.
      setInlineError(inline);
    } else if (errorType || found || !answer) {
      // Three cases end here: a failed request, where errorType is undefined, an error that cannot
      // be mended on this screen, and a result without a value. The address goes along for the
      // next step.
      homeValueResultVar({ errorType, addressInput });
      if (getIsHomeValueNoResultError(errorType)) flow.onSubmitSelfReport();
      else flow.onSubmitError();
    }
  };

  return (
    <PageImpression
      eventType="add_a_home_address_impression"
      entityName="add_a_home_address"
      payload={{
        additional_attributes: { page_state: AddAHomeAddressPageState[isSearch ? 'Search' : 'AddressFields'] },
      }}
    >
      <AddressScreen
        title={t('netWorthAddAHomeAddressTitle')}
        confirmSelectionTitle={t('netWorthAddAHomeConfirmPrefilledAddressTitle')}
        formData={prefill}
        formName="net_worth_enter_address"
        hideHelpLink
        isLoading={isLoading}
        errorMessage={inlineError && t(inlineError.text)}
        errorMessageImpressionProps={getHomeErrorImpression(inlineError?.analyticsMessage)}
        onSubmit={submit}
        onFormChange={() => setInlineError(undefined)}
        onSearchModeChange={(isSearchView) => {
          // Also decides the page_state that the impression reports.
          setSearch(isSearchView);
          setInlineError(undefined);
        }}
      />
    </PageImpression>
  );
}
