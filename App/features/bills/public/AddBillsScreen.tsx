/*
 * Lists suggested bills and saves whichever bills the member has staged. Suggestions, staged bills
 * and the member's own bills all come from the store through selectors; a press on a cell only
 * reaches `onPressBillCell`, so the staging itself is up to the caller. Saving runs through
 * `useSave`: `send` tracks and dispatches, then `onSaved` tracks the enrolment with the ids of the
 * reply, blanks the screen and hands over to `onSubmit`.
 */
import { createBills, fetchMyBills, fetchSuggestedBills } from 'auth-tools/actions/bills';
import { computeAverageMonthlyBillsSpend } from 'auth-tools/bills';
import { getMyBills, getStagedBills, getWorkingSuggestedBills } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import { type ReactNode, useId, useState } from 'react';
import { View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { QHApptentive } from '@/boot/native';
import { RaisedButton, useSave } from '@/components/forms';
import { useOnVisible } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { ADD_BILLS_FLOW_ORIGIN_TYPES } from '@/constants/bills';
import { CASH_FLOW_LOCATIONS } from '@/constants/cashFlow';
import { EngageEvents } from '@/constants/engageEvents';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles } from '@/theme';
import { SuggestedBillsList } from '../add/SuggestedBillsList';
import type { AddBillsOrigin } from '../flows/BaseBillsFSM';
import { trackBillsEnrollment } from '../trackBillsEnrollment';

const { CASH_DASH, CASH_FLOW } = LEGACY_AMPLITUDE_EVENT_CONFIGS;

export interface AddBillsScreenProps {
  from?: AddBillsOrigin;
  /** Null for a bill from scratch. */
  onPressBillCell: (bill: Bill | null) => void;
  /**
   * Offered only while nothing is staged, so that a skip can't pass over staged bills.
   */
  onSkip?: () => void;
  /** The staged bills have been saved. They may be the first that the member has. */
  onSubmit: (areFirst: boolean) => unknown;
  title?: string;
  subtitle?: string;
  entityName?: string;
}

/** The member stages suggested bills and their own, and saves them all in one request. */
export function AddBillsScreen({
  from,
  onPressBillCell,
  onSkip,
  onSubmit,
  title,
  subtitle = t('addBillsScreenSubtitle'),
  entityName = 'add_bills_screen',
}: AddBillsScreenProps) {
  const dispatch = useAppDispatch();
  const suggestedBills = useMember(getWorkingSuggestedBills);
  // A missing list counts as empty: no save button, and `onSkip` stays on offer.
  const stagedBills = useMember(getStagedBills) ?? [];
  const myBills = useMember(getMyBills);
  // As long as the list isn't there, nobody knows.
  const areFirst = myBills?.length === 0;
  const isListLoading = useIsRequestPending(fetchMyBills.NAME);
  const isLoading = useIsRequestPending(fetchSuggestedBills.NAME);
  const [isSaved, setSaved] = useState(false);
  // Stays the same across renders, so a second try after a failed save sends the same `form` as
  // the first.
  const formId = useId();
  const isSetUp = from === ADD_BILLS_FLOW_ORIGIN_TYPES.CASH_FLOW_FTUE;
  const location = isSetUp ? CASH_FLOW_LOCATIONS.CASH_FLOW_FTUE : CASH_FLOW_LOCATIONS.CASH_FLOW;

  const [save, isSaving] = useSave({
    send: () => {
      trackLegacyAmplitudeEvent(CASH_DASH.BILLS.CREATE_BILLS, {
        numStagedBillsAdded: stagedBills.length,
        avgMonthlyTotalBills: computeAverageMonthlyBillsSpend(stagedBills),
        location,
      });
      return dispatch(createBills({ bills: stagedBills, form: formId }));
    },
    // Only a loaded and empty list gives 'enroll'. With `myBills` still undefined, `areFirst` is
    // false and the change goes out as 'increase_enrollment'.
    onSaved: (created) => {
      trackBillsEnrollment(
        areFirst ? 'enroll' : 'increase_enrollment',
        created.map(({ id }) => id),
      );
      QHApptentive.engage(EngageEvents.AddBill);
      setSaved(true);
      return onSubmit(areFirst);
    },
  });

  // The member's own bills are fetched only when they are missing and not already on their way.
  // The suggestions are fetched each time, and only their promise is returned, so the caller
  // doesn't wait for the other list.
  const refresh = () => {
    if (!myBills && !isListLoading) dispatch(fetchMyBills());
    return dispatch(fetchSuggestedBills());
  };

  // The flow clears the suggestions now, which would bring up the error view.
  if (isSaved) return null;
  // An empty array of suggestions is truthy, so a member without suggestions still gets the page
  // and can create a bill from scratch.
  return (
    <LoadableScreen isLoading={isLoading} shouldRenderContent={!!suggestedBills} handleRefresh={refresh}>
      <Page entityName={entityName} from={from}>
        <SuggestedBillsList
          title={title}
          subtitle={subtitle}
          suggestedBills={suggestedBills ?? []}
          location={location}
          disabled={isSaving}
          onPressBillCell={onPressBillCell}
          onSkip={stagedBills.length === 0 ? onSkip : undefined}
        />
        {stagedBills.length > 0 && (
          <RaisedButton isLoading={isSaving} onPress={save}>
            {t('saveNBills', { count: stagedBills.length })}
          </RaisedButton>
        )}
      </Page>
    </LoadableScreen>
  );
}

/**
 * The hook sits in this child and not in `AddBillsScreen`, so it runs only once `LoadableScreen`
 * renders its content.
 */
function Page({ entityName, from, children }: { entityName: string; from?: AddBillsOrigin; children: ReactNode }) {
  useOnVisible(() => trackLegacyAmplitudeEvent(CASH_FLOW.BILLS.ADD_BILLS.VIEWED_PAGE, { from }));
  return (
    <PageImpression entityName={entityName}>
      <View style={ApplicationStyles.screen.mainContainer}>{children}</View>
    </PageImpression>
  );
}
