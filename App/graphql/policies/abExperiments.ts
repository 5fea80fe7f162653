/*
 * Works out inside the Apollo cache which variant of an experiment applies, from the one list that
 * the server answers with. A read goes from the id of the member, or of the device, to the list
 * stored for that id, then to the experiment of the given name, its variant and that variant's
 * custom data. Each step reads the one before it through `readField`, so a change of identity, of
 * an override or of the list reaches the queries that depend on it. The identity comes from the
 * store through a reactive variable, which starts to follow the store at the first read.
 */
import {
  type FieldFunctionOptions,
  type FieldReadFunction,
  makeVar,
  type Reference,
  type TypePolicies,
} from '@apollo/client/core';
import { getStore } from '@/boot/getStore';
import { AB_EXPERIMENT_NAMES } from '@/constants/featureFlags';
import { getDeviceId } from '@/sdk/cookies';
import { pickFrom, ROOT_QUERY } from './fields';

type ReadField = FieldFunctionOptions['readField'];

/** Who is signed in: the cache can't watch the store, so it watches a copy of the one thing that it needs from there. */
export const currentIdentity = makeVar<{ readonly id?: string }>({});
let copiedId: string | undefined;
let isFollowingStore = false;

/**
 * Runs after each dispatch, so it has to stop when the id is the same: a reactive variable
 * compares by reference, and a new `{ id }` would count as a change and make the cache read its
 * dependents again.
 */
const copyIdentity = () => {
  const id = getStore().getState().identity.current?.id;
  if (id === copiedId) return;
  copiedId = id;
  currentIdentity({ id });
};

/**
 * Subscribes once, at the first read and not on import. The copy is made before subscribing, as
 * the store reports only later changes. Calling `currentIdentity()` within a read function is what
 * makes the field depend on it.
 */
const followIdentity = () => {
  if (!isFollowingStore) {
    isFollowingStore = true;
    copyIdentity();
    getStore().subscribe(copyIdentity);
  }
  return currentIdentity().id;
};

/** A field of the root query that says something about the experiment named in its arguments; null without one. */
const ofExperiment =
  (
    read: (readField: ReadField, experiment: Reference, args: Readonly<Record<string, string>>) => unknown,
  ): FieldReadFunction =>
  (_, { args, readField }) => {
    // The final `?? null` matters: Apollo takes undefined from a read function for a missing
    // field, which would leave the whole query incomplete.
    const { abExperimentName } = args ?? {};
    const experiment = readField<Reference>({ fieldName: '_abExperiment', args: { abExperimentName } });
    return (experiment && read(readField, experiment, args ?? {})) ?? null;
  };

/** For other read functions: the data of the variant that a member sees. @public */
export const readFieldAbExperimentActiveVariantData = (
  { readField }: Pick<FieldFunctionOptions, 'readField'>,
  abExperimentName: string,
  defaultData: Readonly<Record<string, unknown>> = {},
) =>
  readField<Record<string, unknown>>({
    fieldName: '_abExperimentActiveVariantData',
    args: { abExperimentName },
    from: ROOT_QUERY,
  }) ?? defaultData;

export const abExperimentPolicies: TypePolicies = {
  Variant: { keyFields: ['variantId'] },
  Experiment: {
    keyFields: ['experimentId'],
    fields: {
      /** Testers' choice, which goes before the server's. */
      overrideVariantId: (stored = null) => stored,
      // With `||`, an override of null or an empty string gives way to the assigned variant. An
      // override that names no variant in the list does not: the result is then null.
      activeVariant: (_, { readField }) => {
        const activeId = readField('overrideVariantId') || readField('assignedVariant');
        const variants = readField<Reference[]>('variants') ?? [];
        return variants.find((variant) => readField('variantId', variant) === activeId) ?? null;
      },
    },
  },
  Query: {
    fields: {
      abExperiments: { merge: false },
      _abUserId: () => followIdentity() ?? getDeviceId(),
      // The arguments are part of the key under which the cache stores the list, so they have to
      // equal those of the query that fetched it: the same id, and the same names in the same
      // order.
      _abExperiments: (_, { readField }) =>
        readField({
          fieldName: 'abExperiments',
          args: { uuid: readField('_abUserId'), testNames: Object.values(AB_EXPERIMENT_NAMES) },
        }),
      _abExperiment: pickFrom('_abExperiments').first(
        (read, { abExperimentName }) => read('experimentName') === abExperimentName,
      ),
      _abExperimentVariant: ofExperiment((readField, experiment, { variantId }) =>
        readField<Reference[]>('variants', experiment)?.find(
          (variant) => readField('variantId', variant) === variantId,
        ),
      ),
      _abExperimentAssignedVariantId: ofExperiment((readField, experiment) => readField('assignedVariant', experiment)),
      _abExperimentOverrideVariantId: ofExperiment((readField, experiment) =>
        readField('overrideVariantId', experiment),
      ),
      _abExperimentActiveVariantId: ofExperiment(
        (readField, experiment) =>
          readField('overrideVariantId', experiment) || readField('assignedVariant', experiment),
      ),
      _abExperimentActiveVariant: ofExperiment((readField, experiment) => readField('activeVariant', experiment)),
      _abExperimentActiveVariantData: (_, { args, readField }) => {
        const { abExperimentName } = args ?? {};
        const variant = readField<Reference>({ fieldName: '_abExperimentActiveVariant', args: { abExperimentName } });
        return (variant && readField('customData', variant)) ?? {};
      },
      _isAbExperimentVariantActive: (_, { args, readField }) => {
        const { abExperimentName, variantId } = args ?? {};
        return variantId === readField({ fieldName: '_abExperimentActiveVariantId', args: { abExperimentName } });
      },
      _pfmRewardsInfoAbExperiment: (_, { readField }) =>
        readField({
          fieldName: '_abExperiment',
          args: { abExperimentName: AB_EXPERIMENT_NAMES.PFM_REWARDS_INFO },
        }),
      _isPfmRewardsInfoEnabled: (_, options) =>
        readFieldAbExperimentActiveVariantData(options, AB_EXPERIMENT_NAMES.PFM_REWARDS_INFO).includeRewards ?? false,
    },
  },
};
