import { type FlagRecord, findVersionEntry, isFlagEnabledDisabledByVersion } from './evaluateFeatureFlag';

export const getFlag = (state: FlagState | null | undefined, name: string) => state?.flags[name] ?? null;

interface TitledFlag extends Pick<FlagRecord, 'value' | 'extraData'> {
  title: string;
}

/** Flags as one plain record, with testers' choices beside them. */
interface FlagState {
  flags: Readonly<Record<string, TitledFlag | undefined>>;
  /** By title. */
  overrideValues: Readonly<Record<string, boolean | null | undefined>>;
}

/** Unlike a cached flag, one whose entry for this version says nothing is off. */
export const isFlagEnabled = (flag: TitledFlag | null, { overrideValues }: FlagState): boolean => {
  if (!flag) return false;
  const entry = findVersionEntry(flag);
  const isOnHere = entry ? entry.value === true : (isFlagEnabledDisabledByVersion(flag) ?? true);
  return overrideValues[flag.title] ?? (flag.value === true && isOnHere);
};

export const isFeatureEnabled = (state: FlagState, name: string) => isFlagEnabled(getFlag(state, name), state);

export const getFeatureData = (state: FlagState, name: string) =>
  isFeatureEnabled(state, name) ? getFlag(state, name)?.extraData : null;
