/*
 * Holds the text being typed and passes it on after a delay. The input follows each change at
 * once, whereas onSubmitSearch is called through the debounce, which spares the parent a search
 * for each letter.
 */
import { useState } from 'react';
import { useDebouncedCallback } from '@/components/hooks';
import { SearchBar } from '@/components/inputs/SearchBar';
import { SEARCH_DEBOUNCE_DURATION } from '@/constants/durations';
import { t } from '@/i18n';

interface Props {
  /** Hears the text when the member pauses. */
  onSubmitSearch: (text: string) => void;
  isLoading: boolean;
}

export function CreditCardSearchBar({ onSubmitSearch, isLoading }: Props) {
  const [currentQuery, setCurrentQuery] = useState('');
  // Typing and the submit action share this one callback.
  const submitSoon = useDebouncedCallback(onSubmitSearch, SEARCH_DEBOUNCE_DURATION);
  const change = (text: string) => {
    setCurrentQuery(text);
    submitSoon(text);
  };

  return (
    <SearchBar
      value={currentQuery}
      placeholder={t('rewardsSearchCardPlaceholder')}
      onChangeText={change}
      onSubmit={() => submitSoon(currentQuery)}
      isLoading={isLoading}
    />
  );
}
