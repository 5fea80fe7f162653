import { cache } from '@/graphql/cache';
import {
  type AbExperimentFieldsAllFragment,
  ExperimentOverrideVariantFieldFragmentDoc,
} from '@/graphql/generated/operations';

type Experiment = Pick<AbExperimentFieldsAllFragment, 'assignedVariant' | 'overrideVariantId' | 'variants'>;
type MaybeExperiment = Experiment | null | undefined;

/** Puts this device into a variant of an experiment, whatever the server assigned. */
export const setVariantOverride = (
  { experimentId }: Pick<AbExperimentFieldsAllFragment, 'experimentId'>,
  overrideVariantId: string | null,
) => {
  cache.writeFragment({
    id: cache.identify({ __typename: 'Experiment', experimentId }),
    fragment: ExperimentOverrideVariantFieldFragmentDoc,
    data: { __typename: 'Experiment', overrideVariantId },
  });
};

export const clearVariantOverride = (experiment: Pick<AbExperimentFieldsAllFragment, 'experimentId'>) =>
  setVariantOverride(experiment, null);

/** @public */
export const getExperimentAssignedVariantId = (experiment: MaybeExperiment) => experiment?.assignedVariant;

/** @public */
export const getExperimentOverrideVariantId = (experiment: MaybeExperiment) => experiment?.overrideVariantId;

/** The variant that the member sees. */
export const getExperimentActiveVariantId = (experiment: MaybeExperiment) =>
  getExperimentOverrideVariantId(experiment) || getExperimentAssignedVariantId(experiment);

export const getExperimentActiveVariant = (experiment: MaybeExperiment) => {
  const activeId = getExperimentActiveVariantId(experiment);
  return experiment?.variants.find(({ variantId }) => variantId === activeId);
};

export const isExperimentVariantActive = (experiment: MaybeExperiment, variantId: string) =>
  variantId === getExperimentActiveVariantId(experiment);
