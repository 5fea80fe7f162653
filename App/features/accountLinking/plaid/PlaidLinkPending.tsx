import { ScreenConfig } from 'shell/navigation';
import { Buttons } from '@/navigation/buttons';
import { FullscreenLoadingSpinner } from '../shared/FullscreenLoadingSpinner';
import { LoadProblem } from '../shared/LoadProblem';
import type { PlaidVariantProps } from './plaidLinkProps';

interface Props extends Pick<PlaidVariantProps, 'onCancel'> {
  hasFailed: boolean;
  onRetry: () => unknown;
}

/** In place of the page of Plaid while it isn't there. The flow gives this screen no way back, so it brings its own. */
export function PlaidLinkPending({ hasFailed, onRetry, onCancel }: Props) {
  const leftButton = { ...Buttons.backButton, onPress: () => onCancel({ shouldFallbackToYodlee: false }) };
  return (
    <ScreenConfig topBar={{ hideBackButton: true, leftButton }}>
      {hasFailed ? <LoadProblem onRetry={onRetry} /> : <FullscreenLoadingSpinner />}
    </ScreenConfig>
  );
}
