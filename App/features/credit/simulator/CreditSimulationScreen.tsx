/*
 * Lets a member page through a carousel of credit score simulations, with a panel above that shows
 * the current score or the one just simulated. The screen component waits for the credit report
 * profile; the inner one picks the simulations and holds the two states the rest depends on, the
 * focused index and the simulated score. A score travels up from a card through `onScore` and down
 * into the panel. Moving to another card clears it, so the result of the old card doesn't stay
 * above the new one.
 */
import { getCreditScore, getTuCreditReportProfile } from 'auth-tools/selectors';
import { useEffect, useMemo, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { Link } from '@/components/buttons/Link';
import { LoadableScreen } from '@/components/LoadableScreen';
import { KeyboardAwareScrollView } from '@/components/scrolling/KeyboardAwareScrollView';
import { PageIndicator } from '@/components/scrolling/PageIndicator';
import { QHCarousel } from '@/components/scrolling/QHCarousel';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { requestIdentity } from '@/store/actions/requests';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';
import { makeGetOrderedFilteredCreditSimulations } from './getEligibleSimulations';
import { ScoreContainer } from './ScoreContainer';
import { Simulation, useSimulationCardHeight } from './Simulation';

const { colors } = DesignTokens;
const logger = createNamedLogger('CreditSimulationScreen');

/** What would happen to the score if…: a card for each change, and the score that comes of it. */
export function CreditSimulationScreen({ initialSimulationKey }: { initialSimulationKey?: string }) {
  const dispatch = useAppDispatch();
  // Reduced to a boolean, so the selected value changes only when a profile appears or goes away,
  // not with each edit inside it.
  const hasProfile = useMember((identity) => !!getTuCreditReportProfile(identity));
  const isLoading = useIsRequestPending(requestIdentity.NAME);
  // Logging in an effect ties the message to a change of `hasProfile`; in the render body it would
  // repeat on each render.
  useEffect(() => {
    if (!hasProfile) logger.error('Cannot render CreditSimulationsScreen when value of creditScoreProfile is falsey');
  }, [hasProfile]);

  // The refresh dispatches the same request whose pending state feeds `isLoading`, so the two have
  // to keep naming the same action.
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={hasProfile}
      refreshOnMount={false}
      handleRefresh={() => dispatch(requestIdentity())}
    >
      <PageImpression>
        <KeyboardAwareScrollView style={ApplicationStyles.screen.mainContainer} bounces={false}>
          <Simulator initialSimulationKey={initialSimulationKey} />
          <Disclaimer />
        </KeyboardAwareScrollView>
      </PageImpression>
    </LoadableScreen>
  );
}

function Simulator({ initialSimulationKey }: { initialSimulationKey?: string }) {
  // The memo keeps one selector per key. The cache lives in the selector itself, so building a new
  // one on each render would recompute and hand the carousel a new array every time.
  const simulations = useSelector(
    useMemo(() => makeGetOrderedFilteredCreditSimulations(initialSimulationKey), [initialSimulationKey]),
  );
  const creditScore = useMember(getCreditScore) ?? 0;
  const cardHeight = useSimulationCardHeight();
  // Starts at 0, which is also where the simulation asked for by a link has been moved.
  const [focusIndex, setFocusIndex] = useState(0);
  /** The result of the card in focus, if it came since the card got there. */
  const [simulatedScore, setSimulatedScore] = useState<number>();

  // Snapping back to the same card does nothing; otherwise it would wipe that card's result and
  // track a change that didn't happen.
  const focus = (index: number) => {
    if (index === focusIndex) return;
    setFocusIndex(index);
    setSimulatedScore(undefined);
    Keyboard.dismiss();
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.SIMULATIONS.CHANGE_SIMULATION, {
      simulationKey: simulations[index].simulationKey,
    });
  };

  // Only the focused card gets the setter, so a run that ends after its card was left has nowhere
  // to put its score. The carousel's extra height makes room for the card's own top and bottom
  // margins. With no simulations the panel still shows.
  return (
    <>
      <ScoreContainer currentCreditScore={creditScore} simulatedCreditScore={simulatedScore} />
      {simulations.length > 0 && (
        <View style={styles.cards}>
          <QHCarousel
            data={simulations}
            negativeMargin={48}
            style={{ height: cardHeight + 2 * Metrics.SPACING_LARGE }}
            keyExtractor={({ reducerKey }) => reducerKey}
            onSnapToItem={focus}
            renderItem={({ item, index }) => (
              <Simulation simulation={item} onScore={index === focusIndex ? setSimulatedScore : undefined} />
            )}
          />
          <PageIndicator totalPages={simulations.length} currentPage={focusIndex} />
        </View>
      )}
    </>
  );
}

function Disclaimer() {
  const { present } = useNavigate();
  return (
    <View style={styles.disclaimer}>
      <AppText automationNodeName="creditSimulationsDisclaimer" style={[creditStyles.fine, creditStyles.centered]}>
        {t('simulationDisclaimerSummary')}
      </AppText>
      <Link
        testID="creditSimulationsLearnMore"
        style={Fonts.style.bodySmall}
        onPress={() => present(ScreenConfigs.CreditScore.CreditSimulationsFAQ)}
      >
        {t('learnMore')}
      </Link>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingBottom: Metrics.SPACING_MEDIUM, backgroundColor: colors['blue-lightest'] },
  disclaimer: { padding: Metrics.SPACING_XL, gap: Metrics.SPACING_XS },
});
