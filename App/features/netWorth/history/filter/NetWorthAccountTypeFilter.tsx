/*
 * Connects the filter settings to the dropdown of pills and to analytics. A press on a category is
 * tracked, then written to the shared netWorthFilterVar; the component itself keeps no state and
 * draws whatever useSelectedFilter returns.
 */
import { netWorthFilterVar } from 'net-worth';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { NET_WORTH_EVENTS } from '../../tracking';
import { HistoryImpression } from '../HistoryImpression';
import { useSelectedFilter } from '../useSelectedFilter';
import { NET_WORTH_FILTERS_CONFIG } from './netWorthFilters';
import { PillDropdownCarousel } from './PillDropdownCarousel';

/**
 * Built once, when the module loads, so the options keep their identity between renders. The
 * position reported for each is its index in the configuration: CASH is 1.
 */
const OPTIONS = NET_WORTH_FILTERS_CONFIG.map((option, position) => ({
  ...option,
  impressionConfig: {
    eventType: 'net_worth_history_category_impression',
    entityName: 'net_worth_history_category',
    payload: {
      section_name: 'net_worth_history',
      section_position: 0,
      element_position: position,
      additional_attributes: { net_worth_category: option.value },
    },
  },
}));

/**
 * The flag tells what the press leads to, not the state before it.
 */
const handlePressDropdown = (isOpening: boolean, impressionId?: string) =>
  trackInteraction({ impression_id: impressionId, action: isOpening ? 'open' : 'collapse' });

/**
 * Also runs for the category that is already chosen, as the carousel doesn't filter out such a
 * press.
 */
const handlePressFilter = ({ value }: (typeof OPTIONS)[number], impressionId?: string) => {
  trackInteraction({ impression_id: impressionId });
  netWorthFilterVar(value);
  trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.HISTORY_GRAPH.CATEGORY_UPDATED, { netWorthCategory: value });
};

/** Narrows the whole tab to one part of the net worth. */
export function NetWorthAccountTypeFilter() {
  const selected = useSelectedFilter();
  return (
    <HistoryImpression
      eventType="net_worth_category_filter_impression"
      entityName="net_worth_history_category_filter"
      row={0}
      attributes={{ net_worth_category: selected.value }}
    >
      <PillDropdownCarousel
        options={OPTIONS}
        selectedOption={selected}
        onPressDropdown={handlePressDropdown}
        onPressOption={handlePressFilter}
      />
    </HistoryImpression>
  );
}
