/*
 * Stores whether a checklist is open as a record of its own in the GraphQL cache, keyed by type
 * name and `id`.
 */
import { cache } from '@/graphql/cache';
import { CollapsibleChecklistModuleStateFragmentFragmentDoc as StateFragment } from '@/graphql/generated/operations';
import type { CollapsibleChecklistModuleEnum } from '@/graphql/generated/schema';

const __typename = 'CollapsibleChecklistModuleState';

/**
 * The write below uses this key; a reader must use it too in order to find the same record.
 */
export const getChecklistCacheId = (id: CollapsibleChecklistModuleEnum) => cache.identify({ __typename, id });

/** Kept in the cache, and so across restarts. */
export const setCollapsibleChecklistModuleState = (id: CollapsibleChecklistModuleEnum, isOpen: boolean) => {
  cache.writeFragment({ id: getChecklistCacheId(id), fragment: StateFragment, data: { __typename, id, isOpen } });
};
