/*
 * Renders one simulation as a card: a question, a control for the amount if the simulation takes
 * one, and a button that runs it. The card holds only what the member entered; running the
 * simulation and reporting its score is left to the run hook, which gets `onScore` passed straight
 * through. The title opens a modal when there is more to explain.
 */
import { type CreditScoreSimulation, SIMULATION_TYPES } from 'auth-tools/simulations/builders';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { Modal, type ModalHandle } from '@/components/overlays/Modal';
import { AppText } from '@/components/text/AppText';
import { routeDeepLinkOrShowWebView } from '@/deeplinks/routeDeepLinkOrShowWebView';
import { info } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { SimulationInput } from './SimulationInput';
import { SimulationStepper } from './SimulationStepper';
import { useSimulationRun } from './useSimulationRun';

const { colors } = DesignTokens;

/** All cards are as tall as the one with the longest question. */
export const useSimulationCardHeight = () => 290 * Math.max(1, useWindowDimensions().fontScale);

/**
 * Picks the control by simulation type. Both controls take the same props, which is what lets the
 * card render either; the default type has none.
 */
const CONTROLS = {
  [SIMULATION_TYPES.INPUT]: SimulationInput,
  [SIMULATION_TYPES.STEPPER]: SimulationStepper,
  [SIMULATION_TYPES.DEFAULT]: undefined,
};

interface Props {
  simulation: CreditScoreSimulation;
  /**
   * Left out for a card that isn't in focus; its runs then report to nobody.
   */
  onScore?: (score: number | undefined) => void;
}

/** One change to try out. */
export function Simulation({ simulation, onScore }: Props) {
  const { run, isLoading } = useSimulationRun(simulation, onScore);
  // Three cases: undefined is untouched, null is an emptied field, a number is an entry.
  const [entered, setEntered] = useState<number | null>();
  // Untouched, an amount of 5000 gives 5000, and no amount gives `true`. Once emptied it stays
  // null; a plain `??` chain would put 5000 back while the member is still typing.
  const value = entered === undefined ? (simulation.amount ?? true) : entered;
  const Control = CONTROLS[simulation.simulationType];
  // The height is 290 at a font scale of 1 or less and 435 at 1.5. `value !== true` keeps the
  // control away when there is nothing to enter, and also narrows the type to what the control
  // accepts. An emptied field counts as changed, since only undefined means untouched.
  return (
    <View
      {...getLegacyAutomationLabelProps('creditSimulationContainer')}
      style={[styles.card, { height: useSimulationCardHeight() }]}
    >
      <View style={styles.question}>
        <SimulationTitle simulation={simulation} />
        {Control && value !== true && (
          <Control
            value={value}
            minValue={simulation.min}
            maxValue={simulation.max}
            hasBeenChanged={entered !== undefined}
            onChangeValue={setEntered}
          />
        )}
      </View>
      <Button testID="creditSimulationRunButton" isLoading={isLoading} onPress={() => run(value)}>
        {t('simulationCta')}
      </Button>
    </View>
  );
}

/**
 * Without additional text the title is plain; with it, the title and an info icon become a button
 * for the modal, which adds a link if the simulation has one.
 */
function SimulationTitle({
  simulation: { simulationText, additionalInfoText, additionalInfoLink },
}: Pick<Props, 'simulation'>) {
  // Both hooks run before the early return below, so their order is the same for either kind of
  // title.
  const { containerId } = useScreen();
  const modal = useRef<ModalHandle>(null);
  const title = (
    <AppText
      automationNodeName="creditSimulationTitle"
      maxFontSizeMultiplier={1.5}
      style={[creditStyles.subtitle, styles.title]}
    >
      {simulationText}
    </AppText>
  );
  if (!additionalInfoText) return title;

  return (
    <View>
      <Touchable style={styles.titleRow} onPress={() => modal.current?.toggleOpen()}>
        {title}
        <QHImage automationNodeName="image" source={info} tintColor={colors.blue} style={styles.icon} />
      </Touchable>
      <Modal ref={modal} title={t('creditSimulationsScreenTitle')}>
        <AppText automationNodeName="creditSimulationAdditionalInfoText" style={creditStyles.body}>
          {additionalInfoText}
        </AppText>
        {additionalInfoLink && (
          <Link
            testID="creditSimulationAdditionalInfoLink"
            style={styles.link}
            onPress={() => routeDeepLinkOrShowWebView(containerId, additionalInfoLink)}
          >
            {t('learnMore')}
          </Link>
        )}
      </Modal>
    </View>
  );
}

/**
 * The card's vertical margin is counted twice in the carousel's height on the screen; change both
 * together or the card no longer fits.
 */
const styles = StyleSheet.create({
  card: {
    ...ApplicationStyles.screen.border,
    ...ApplicationStyles.dropShadow,
    marginHorizontal: Metrics.SPACING_XS,
    marginVertical: Metrics.SPACING_LARGE,
    borderRadius: Metrics.largeBorderRadius,
  },
  question: {
    flex: 1,
    justifyContent: 'space-around',
    paddingHorizontal: Metrics.SPACING_LARGE,
    paddingTop: Metrics.SPACING_MEDIUM,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Metrics.SPACING_XXS },
  title: { flexShrink: 1, textAlign: 'center' },
  icon: { width: Metrics.icons.smaller, height: Metrics.icons.smaller },
  link: { marginTop: Metrics.SPACING_MEDIUM, textAlign: 'left' },
});
