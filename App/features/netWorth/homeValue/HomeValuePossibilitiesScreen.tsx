/*
 * Lets the member pick which of the found homes is theirs and then looks up the value of that one.
 * The possibilities come from homeValueResultVar, the choice lives in local state, and submit
 * passes it to lookUp, writes the result back into the same variable and calls onContinue. A
 * failed lookup ends in onError instead. Beside this runs the form analytics, where one ref
 * decides whether leaving the screen still counts as a cancel.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { Link } from '@/components/buttons/Link';
import { RaisedButton } from '@/components/forms';
import { useBusyPress, useOnce, useScreenBecameLoadedAndVisible, useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { AppText } from '@/components/text/AppText';
import { getApolloClient } from '@/graphql/client';
import { NetWorthHomeValueResultByPropertyIdDocument } from '@/graphql/generated/operations';
import type { NetWorthHomeValuePossibility } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import { homeValueResultVar } from '../flows/homeValueResultVar';
import { NET_WORTH_EVENTS } from '../tracking';
import { pageTexts } from './HomeValuePage';
import { HomeValuePossibilityCell } from './HomeValuePossibilityCell';

const logger = createNamedLogger('netWorth/HomeValuePossibilitiesScreen');
/**
 * Spread into or passed as the payload of the form events, so that impression, submission and
 * cancelling all carry the same form name.
 */
const FORM = { form_name: 'add_a_home_multiple_addresses' };

/** Nothing when the request failed or brought no value: a home worth nothing must not be saved. */
const lookUp = async ({ propertyId, source, url, address }: NetWorthHomeValuePossibility) => {
  try {
    // With "no-cache" Apollo neither reads nor writes its cache, so a repeated submit asks the
    // server again.
    const { data } = await getApolloClient().query({
      query: NetWorthHomeValueResultByPropertyIdDocument,
      variables: { propertyId, source },
      fetchPolicy: 'no-cache',
    });
    const estimate = data.netWorthHomeValueResultByPropertyId?.data;
    // The loose comparison catches a missing result as well as a null value. The estimate is
    // spread last, so its fields win over the url and address of the possibility where both have
    // them.
    return estimate?.value == null ? undefined : { url, address, ...estimate };
  } catch (error) {
    // A failure ends here with a log entry and an undefined result, so submit has a single check
    // for errors and missing values.
    logger.log('the property was not looked up', error);
  }
};

interface Props {
  /** False once the member has left this step. */
  getIsCurrent: () => boolean;
  onContinue: () => void;
  /** None of the homes is theirs. */
  onCancel: () => void;
  onError: () => void;
}

/** The address fits several homes, or only nearly one. */
export function HomeValuePossibilitiesScreen({ getIsCurrent, onContinue, onCancel, onError }: Props) {
  const { possibilities = [], addressInput } = useOnce(() => homeValueResultVar());
  const count = possibilities.length;
  // A single candidate starts out selected and can be confirmed at once. With two or more nothing
  // is chosen, and the main button stays disabled until the member picks one.
  const [selected, setSelected] = useState(count === 1 ? possibilities[0] : undefined);

  // True while leaving would still mean giving up the form. Submit and cancel clear it before they
  // move on; otherwise the unmount handler would report a cancel after a success, or a second one
  // after a cancel. A ref is enough because nothing rendered depends on it.
  const isFormOpen = useRef(true);
  useScreenBecameLoadedAndVisible(() => {
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.HOME_VALUE.ADDRESS_OPTIONS.VIEWED_PAGE);
    isFormOpen.current = true;
  });
  useUnmount(() => isFormOpen.current && analytics.track('form_cancelled', FORM));

  const select = (index: number) => {
    analytics.track('add_a_home_retry_address_updated', {
      ...FORM,
      value_i: index,
      is_valid: true,
      was_prefilled: count === 1,
    });
    setSelected(possibilities[index]);
  };
  const [submit, isLoading] = useBusyPress(async () => {
    if (!selected) return;
    analytics.track('form_submitted', FORM);
    const result = await lookUp(selected);
    // The member may have left during the lookup. This check has to come before both the error
    // path and the write, so that a late answer neither moves the flow nor changes the shared
    // result.
    if (!getIsCurrent()) return;
    if (!result) return onError();
    isFormOpen.current = false;
    // Setting the variable replaces its whole value, so possibilities and addressInput are written
    // back next to the result; otherwise they would be lost. The write precedes onContinue so that
    // the next step finds the result in place.
    homeValueResultVar({ possibilities, addressInput, result });
    onContinue();
  });
  const cancel = () => {
    isFormOpen.current = false;
    analytics.track('form_cancelled', FORM);
    onCancel();
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ImpressionWrapper eventType="form_impression" payload={FORM}>
        <VisibilityFlatList
          contentContainerStyle={styles.list}
          data={possibilities}
          extraData={selected}
          keyExtractor={({ propertyId }) => propertyId}
          ListHeaderComponent={
            <AppText accessibilityRole="header" style={[pageTexts.title, styles.title]}>
              {t('netWorthHomeValuePossibilitiesTitle', { count })}
            </AppText>
          }
          renderItem={({ item, index }) => (
            <ImpressionWrapper
              eventType="element_impression"
              entityName="multiple_addresses_found_option_impression"
              payload={{ element_position: index }}
              shouldFlexContainer={false}
            >
              <HomeValuePossibilityCell
                possibility={item}
                isSelected={item === selected}
                disabled={isLoading}
                onPress={() => select(index)}
              />
            </ImpressionWrapper>
          )}
        />
      </ImpressionWrapper>
      <RaisedButton
        enabled={!!selected}
        isLoading={isLoading}
        onPress={submit}
        SecondaryCta={
          <Link disabled={isLoading} onPress={cancel} style={styles.link}>
            {t('netWorthHomeValuePossibilitiesSecondaryCta', { count })}
          </Link>
        }
      >
        {t('netWorthHomeValuePossibilitiesPrimaryCta', { count })}
      </RaisedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Metrics.SPACING_SMALL, padding: Metrics.SPACING_MEDIUM },
  title: { marginVertical: Metrics.SPACING_XS },
  link: { marginBottom: Metrics.SPACING_XL },
});
