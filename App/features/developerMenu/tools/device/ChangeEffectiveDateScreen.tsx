/*
 * Keeps two dates apart: the chosen one, local to the picker, and the effective one, which the
 * rest of the app reads from the store. Picking a day changes only the first; Save dispatches it
 * as the override, and Reset dispatches an override without a date and empties the picker. Both
 * buttons compare days through toDay, so the time of day plays no part.
 */
import { toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { QHDatePicker } from '@/components/pickers/QHDatePicker';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { updateEffectiveDateOverride } from '@/store/actions/plain';
import { getEffectiveDate, getEffectiveDateOverride } from '@/store/selectors';
import { useAppDispatch } from '@/store/useAppDispatch';
import { ApplicationStyles, Metrics } from '@/theme';

/** Lets the app believe that it is another day. */
export function ChangeEffectiveDateScreen() {
  const dispatch = useAppDispatch();
  const effectiveDate = useSelector(getEffectiveDate);
  // Used only to fill the picker at the first render. Later changes in the store do not reach the
  // chosen date by themselves.
  const override = useSelector(getEffectiveDateOverride);
  // After a restart the override is a text in UTC, whose first part can be the day before.
  const [chosenDate, setChosenDate] = useState(() => (override ? dayjs(override).toDate() : undefined));

  const reset = () => {
    dispatch(updateEffectiveDateOverride());
    // The picker's state is separate from the store, so it has to be emptied too. That also turns
    // Save off, which needs a chosen date.
    setChosenDate(undefined);
  };

  // Save is enabled only if the chosen day differs from the effective one: with today in effect,
  // picking yesterday enables it and picking today does not. Reset is enabled while the effective
  // day is not today. The picker goes back one year at most and is given no latest date.
  return (
    <ScrollView style={ApplicationStyles.screen.mainContainer}>
      <View style={styles.texts}>
        <Title>{`Effective date: ${dayjs(effectiveDate).format(ABBREV_FULL_DATE_FORMAT)}`}</Title>
      </View>
      <QHDatePicker
        date={chosenDate}
        minDate={dayjs().subtract(1, 'year').toDate()}
        defaultDate={new Date()}
        placeholder="No date override set"
        isValid
        onDateChange={(day) => setChosenDate(dayjs(day).toDate())}
        style={styles.field}
      />
      <View style={styles.texts}>
        <Body>
          The effective date is the date we use for fetching data that is date related (e.g. This month vs last month
          spending). Change it to simulate the user being on a different date.
        </Body>
        <Body>
          Note: this only works for the spending profile and home screen summary for spending and savings profiles right
          now
        </Body>
      </View>
      <Button
        enabled={!!chosenDate && toDay(chosenDate) !== effectiveDate}
        onPress={() => dispatch(updateEffectiveDateOverride(chosenDate))}
      >
        Save
      </Button>
      <Button type={ButtonTypes.LightGreen} enabled={effectiveDate !== toDay()} onPress={reset}>
        Reset
      </Button>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: Metrics.SPACING_MEDIUM },
  texts: { gap: Metrics.SPACING_SMALL, margin: Metrics.SPACING_MEDIUM },
});
