/*
 * Finds and runs the work behind an optimistic action for the offline middleware. The table from
 * action type to work is filled once, when the module loads; createEffect then binds the request
 * options that all work shares.
 */
import * as authToolsActions from 'auth-tools/actions';
import { isOptimisticAction, RefusalError, type RequestOptions } from 'auth-tools/core';
import { netWorthActions } from 'net-worth';
import { wealthRecommenderActions } from 'wealth-recommender';
import { createNamedLogger } from '@/boot/logging';
import { cashFlowActions } from '@/features/cashFlow/store';
import * as appActions from '@/store/actions';
import type { OfflineAction } from '@/store/offline/reducer';

const logger = createNamedLogger('CreateStore');

/** By action type, what there is to do for an optimistic action. Of two creators of one type the later counts. */
const workByType = new Map(
  [authToolsActions, appActions, cashFlowActions, wealthRecommenderActions, netWorthActions]
    .flatMap((actions) => Object.values<unknown>(actions))
    .filter(isOptimisticAction)
    .map((creator) => [creator.getType(), creator.doWork]),
);

export const createEffect =
  (options: RequestOptions) =>
  async ({ type, meta }: OfflineAction) => {
    logger.log(`Executing effect for ${type}`);
    const doWork = workByType.get(type);
    if (!doWork) throw new RefusalError(`There is nothing to do for "${type}"`);
    // The table mixes creators with different inputs, so the cast switches off checking: the
    // effect stored in the action must fit its own creator's doWork.
    return doWork(meta.offline.effect as never, options);
  };
