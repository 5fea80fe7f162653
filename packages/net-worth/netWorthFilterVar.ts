import { makeVar } from '@apollo/client/core';
import type { NetWorthHistoryFiltersEnum } from '@/graphql/generated/schema';

/** The part of their net worth that the member looks at. History, graph and accounts list follow it. */
export const netWorthFilterVar = makeVar<NetWorthHistoryFiltersEnum>('TOTAL');
