/*
 * Reports which variant of an experiment a member was exposed to. The second function maps an
 * experiment to the field names of the event and hands them to the first, which reads the A/B user
 * id from the store at that moment and sets it last, over any uuid in the props.
 */
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { getActiveAbUserId } from '@/store/selectors';
import { type LegacyProps, trackLegacyEvent } from './trackLegacyEvent';

interface Experiment {
  experimentId: string;
  experimentName: string;
  rampNum?: number | null;
  activeVariant?: { variantId: string } | null;
}

const logger = createNamedLogger('legacy-analytics-utils');

/** The member came to where the variants of an experiment differ. */
export const trackLegacyEEE = (props: LegacyProps) =>
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.EXPERIMENT_EXPOSURE_EVENT, {
    ...props,
    uuid: getActiveAbUserId(getStore().getState()),
  });

export const trackLegacyEEEForActiveExperiment = (experiment?: Experiment | null) => {
  if (!experiment) return logger.error('trackLegacyEEEForActiveExperiment invoked without experiment');
  const { experimentId, experimentName, rampNum, activeVariant } = experiment;
  // Unlike a missing experiment, one without an active variant is passed over without a log entry.
  if (!activeVariant) return;
  trackLegacyEEE({
    test_id: experimentId,
    variant_id: activeVariant.variantId,
    ramp: rampNum,
    test_name: experimentName,
  });
};
