/*
 * Holds the member on a spinner until no account lacks transactions, or until the phases run out.
 * An effect drives this: it either hands over at once or sets a timer that moves to the next
 * phase, whose label and footer are then shown. Left alone, the wait lasts at most 4 + 6 + 2 = 12
 * seconds while the screen stays on top.
 */
import { getAllAccountsWithoutTransactions } from 'auth-tools/selectors';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useShownScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { DesignTokens, Fonts } from '@/theme';
import { SpinnerWithLabel } from './SpinnerWithLabel';

type LoadTransactionsPhase = 'SYNCING' | 'CAN_SKIP' | 'AUTO_SKIP';

/**
 * The phases form a chain through `next`; the one without it is the last, and its timer hands
 * over.
 */
const PHASES: Record<LoadTransactionsPhase, { label: string; durationMs: number; next?: LoadTransactionsPhase }> = {
  SYNCING: { label: t('cashFlowOnboardingLoadTransactionsSyncingLabel'), durationMs: 4000, next: 'CAN_SKIP' },
  CAN_SKIP: { label: t('cashFlowOnboardingLoadTransactionsCanSkipLabel'), durationMs: 6000, next: 'AUTO_SKIP' },
  AUTO_SKIP: { label: t('cashFlowOnboardingLoadTransactionsAutoSkipLabel1'), durationMs: 2000 },
};

/** Waits a little for the transactions of new accounts: the next two steps make their suggestions from them. */
export function CashFlowOnboardingLoadTransactionsScreen({ onComplete }: { onComplete: () => void }) {
  const { isTopmostScreen } = useShownScreen();
  const hasAccountsWithoutTransactions = useMember(
    (identity) => getAllAccountsWithoutTransactions(identity).length > 0,
  );
  const [phase, setPhase] = useState<LoadTransactionsPhase>('SYNCING');

  // Completes the step only while this screen is on top, so a timer that ends under another screen
  // doesn't navigate. Coming back to the top gives this callback a new identity, which runs the
  // effect again.
  const handOver = useCallback(() => {
    if (isTopmostScreen) onComplete();
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_FLOW.FTUE.LOADING_PAGE.SKIP);
  }, [isTopmostScreen, onComplete]);

  // Rerunning starts the current phase's full duration anew, so onComplete should keep its
  // identity between renders.
  useEffect(() => {
    if (!hasAccountsWithoutTransactions) return handOver();
    const { durationMs, next } = PHASES[phase];
    const timer = setTimeout(next ? () => setPhase(next) : handOver, durationMs);
    // Clears the pending timer before the next run and on unmount, so that no two timers run
    // together and none fires after the screen is gone.
    return () => clearTimeout(timer);
  }, [hasAccountsWithoutTransactions, phase, handOver]);

  // Keyed by phase like PHASES, so a new phase needs an entry in both.
  const footers = {
    SYNCING: undefined,
    CAN_SKIP: (
      <Link automationNodeName="SkipLink" onPress={handOver}>
        {t('cashFlowOnboardingLoadTransactionsCanSkipLink')}
      </Link>
    ),
    AUTO_SKIP: (
      <AppText automationNodeName="Label2" style={styles.text}>
        {t('cashFlowOnboardingLoadTransactionsAutoSkipLabel2')}
      </AppText>
    ),
  };
  return <SpinnerWithLabel label={PHASES[phase].label} LabelFooter={footers[phase]} />;
}

const styles = StyleSheet.create({
  text: { ...Fonts.style.body, textAlign: 'center', color: DesignTokens.colors['neutral-darkest'] },
});
