/*
 * Draws a net worth graph from random values within limits that can be edited below it. The
 * account filter selects the cached history that createRandomHistory starts from, and the result
 * goes to both the change tile and the graph. The interval is chosen in the graph and read by the
 * tile as well, and so is the scrubbed point. Edited limits take effect only when a new history is
 * made, by the button or by a change of filter.
 */
import { addMonths, toDay } from 'auth-tools/days';
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { useMount } from '@/components/hooks';
import { QHTextInputV2 } from '@/components/inputs/QHTextInputV2';
import { QHDatePicker } from '@/components/pickers/QHDatePicker';
import { NetWorthAccountTypeFilter } from '@/features/netWorth/history/filter/NetWorthAccountTypeFilter';
import { NetWorthHistoryGraph } from '@/features/netWorth/history/graph/NetWorthHistoryGraph';
import type { HistoryPoint, Interval } from '@/features/netWorth/history/historyIntervals';
import { NetWorthChangeTile } from '@/features/netWorth/history/NetWorthChangeTile';
import { useSelectedFilter } from '@/features/netWorth/history/useSelectedFilter';
import { useGetNetWorthHistoryGraphQuery, useGetNetWorthHistoryLazyQuery } from '@/graphql/generated/hooks';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { createRandomHistory } from './createRandomHistory';

/**
 * Twelve months before the day on which the module loads. It is both the initial minimum date and
 * the earliest one the picker offers.
 */
const EARLIEST_DATE = addMonths(toDay(), -12);

/** The member's own history with made-up values, to try the graph with. */
export function NetWorthHistoryExample() {
  const netWorthFilter = useSelectedFilter().value;
  const [fetchHistory] = useGetNetWorthHistoryLazyQuery();
  // Reads the cache and sends no request of its own, so data is undefined as long as the cache has
  // no answer for this filter.
  const { data } = useGetNetWorthHistoryGraphQuery({ variables: { netWorthFilter }, fetchPolicy: 'cache-only' });

  const [selectedInterval, setSelectedInterval] = useState<Interval>('ONE_MONTH');
  const [scrubbedSnapshot, setScrubbedSnapshot] = useState<HistoryPoint | null>(null);
  // The limits stay text, as the inputs deliver them, and are passed on to createRandomHistory in
  // that form.
  const [minimumValue, setMinimumValue] = useState('400');
  const [maximumValue, setMaximumValue] = useState('450');
  const [minimumDate, setMinimumDate] = useState(EARLIEST_DATE);

  const createHistory = () =>
    createRandomHistory(data?._netWorthHistoryGraph, { minimumValue, maximumValue, minimumDate });
  // The function itself is passed, so React calls it for the first render only. With a call in its
  // place, a random history would be made and thrown away on each later render.
  const [history, setHistory] = useState(createHistory);
  const updateGraph = () => setHistory(createHistory());

  useMount(() => fetchHistory({ variables: { netWorthFilter, effectiveDate: dayjs().format() } }));
  // Each part of the net worth gets values of its own.
  const [drawnFilter, setDrawnFilter] = useState(netWorthFilter);
  // Setting state during render makes React start over before it draws the children, so the old
  // values are not shown under the new filter. drawnFilter has to be set here too, or the
  // condition would stay true and the renders would not end.
  if (drawnFilter !== netWorthFilter) {
    setDrawnFilter(netWorthFilter);
    updateGraph();
  }

  return (
    <View>
      <NetWorthAccountTypeFilter />
      <NetWorthChangeTile history={history} selectedInterval={selectedInterval} scrubbedSnapshot={scrubbedSnapshot} />
      <NetWorthHistoryGraph
        history={history}
        selectedInterval={selectedInterval}
        setSelectedInterval={setSelectedInterval}
        onScrub={setScrubbedSnapshot}
      />
      <View style={styles.card}>
        <View style={styles.fields}>
          <QHTextInputV2
            label="Minimum value"
            value={minimumValue}
            onChangeText={setMinimumValue}
            keyboardType="numeric"
            returnKeyType="done"
          />
          <QHTextInputV2
            label="Maximum value"
            value={maximumValue}
            onChangeText={setMaximumValue}
            keyboardType="numeric"
            returnKeyType="done"
          />
          <QHDatePicker
            label="Minimum date (may not work as expected for ALL)"
            date={minimumDate}
            minDate={dayjs(EARLIEST_DATE).toDate()}
            isValid
            onDateChange={setMinimumDate}
          />
        </View>
        <Button type={ButtonTypes.LightGreen} onPress={updateGraph}>
          Update Graph
        </Button>
      </View>
    </View>
  );
}
NetWorthHistoryExample.displayName = 'NetWorthHistory';

const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.dropShadow,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_LARGE,
    borderWidth: 1,
    borderColor: DesignTokens.colors['neutral-lightest'],
    borderRadius: Metrics.standardBorderRadius,
  },
  fields: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_MEDIUM },
});
