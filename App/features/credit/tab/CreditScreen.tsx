/*
 * Opens the credit tab: sets up the menu button, tracks the page view and passes the navigation
 * parameters on under the names that the container uses.
 */
import { useSelector } from 'react-redux';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useOnVisible } from '@/components/hooks';
import { useMenuButton } from '@/navigation/useMenuButton';
import { getCreditScoreProfileViewEventProps } from '@/store/selectors';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { CreditScoreProfileContainer } from './CreditScoreProfileContainer';

interface Props {
  currentSegmentKey?: string;
  lastSwitchToTabTimestamp?: number;
  initialFocusedCreditScoreTarget?: string;
  shouldForceRefreshCreditScoreProfile?: boolean;
}

/**
 * All parameters are optional. The container isn't told of an onboarding here, so it takes both
 * ways into the activation from its own hook.
 */
export function CreditScreen({
  currentSegmentKey,
  lastSwitchToTabTimestamp,
  initialFocusedCreditScoreTarget,
  shouldForceRefreshCreditScoreProfile,
}: Props) {
  const viewEventProps = useSelector(getCreditScoreProfileViewEventProps);
  useMenuButton();
  // Tied to the screen becoming visible and not to its first render.
  useOnVisible(() => trackLegacyAmplitudeEvent(CREDIT_EVENTS.VIEWED_PAGE, viewEventProps));
  return (
    <CreditScoreProfileContainer
      currentSegmentKey={currentSegmentKey}
      lastChangeSegmentTimestamp={lastSwitchToTabTimestamp}
      initialFocusedTarget={initialFocusedCreditScoreTarget}
      shouldForceRefresh={shouldForceRefreshCreditScoreProfile}
    />
  );
}
