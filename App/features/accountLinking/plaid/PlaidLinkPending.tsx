import { ScreenConfig } from 'shell/navigation';
import { LoadFailureMessage } from '@/components/LoadableScreen/LoadFailure';
import { Buttons } from '@/navigation/buttons';
import { FullscreenLoadingSpinner } from '../shared/FullscreenLoadingSpinner';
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
      {hasFailed ? <LoadFailureMessage onRetry={onRetry} /> : <FullscreenLoadingSpinner />}
    </ScreenConfig>
  );
}
