/*
 * Wraps the search bar in a form impression and reports to analytics how the member uses it. Each
 * edit goes up to the caller, who owns the text. A cancellation is tracked on clear, on cancel,
 * and when the field goes away without having been used.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { analytics } from '@/analytics';
import { useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { SearchBar } from '@/components/inputs/SearchBar';
import { t } from '@/i18n';
import { Metrics } from '@/theme';

const FORM = { form_name: 'account_aggregation_institution_search' };

interface Props {
  query: string | null;
  /** Null when the member has cleared the field, or given up. */
  onQueryChange: (query: string | null) => void;
}

export function InstitutionSearchField({ query, onQueryChange }: Props) {
  // A ref, since nothing drawn depends on it and the unmount callback must read the latest value.
  const isUntouched = useRef(true);
  const trackCancellation = () => analytics.track('form_cancelled', FORM);
  useUnmount(() => isUntouched.current && trackCancellation());

  const change = (text: string) => {
    isUntouched.current = false;
    // Emptying the text by hand sends no update event, but the '' still goes to the caller, so the
    // list follows.
    if (text) analytics.track('institution_search_field_updated', { ...FORM, was_prefilled: false, value_s: text });
    onQueryChange(text);
  };
  const clear = () => {
    onQueryChange(null);
    trackCancellation();
    Keyboard.dismiss();
  };
  const cancel = () => {
    // Must be set to false, or leaving the screen after a cancel in an untouched field would track
    // a second cancellation.
    isUntouched.current = false;
    clear();
  };

  return (
    <ImpressionWrapper eventType="form_impression" entityName={FORM.form_name} payload={FORM}>
      <SearchBar
        value={query ?? ''}
        placeholder={t('search')}
        onChangeText={change}
        onClear={clear}
        onCancel={cancel}
        style={styles.field}
      />
    </ImpressionWrapper>
  );
}

/** On Android the field has no room below it. */
const styles = StyleSheet.create({ field: { marginBottom: Metrics.SPACING_XS } });
