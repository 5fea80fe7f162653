import { useContext } from 'react';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { MissingPart } from '@/components/states/MissingPart';

/** It comes with the next refresh of the tab. */
export function MissingCreditData() {
  const { refreshing = false, onRefresh } = useContext(RefreshControlContext);
  return <MissingPart isLoading={refreshing} onRetry={() => onRefresh?.()} />;
}
