/*
 * Answers balance and user calls from the state `memberRoutes` hands each handler. PATCH merges
 * the body into `recommenderUser` in place, so a later `manual_refresh` returns the change.
 */
import { toSnakeCase } from '../casing';
import { balancesOf } from '../members/wealth';
import { ok } from '../router';
import { memberRoutes } from './guards';

export const wealthRoutes = memberRoutes('/wealth-recommender', {
  'GET /balances/v1/identities/me/summary': ({ money, wealth }) => ok({ item: toSnakeCase(balancesOf(money, wealth)) }),
  'PATCH /users/v1/identities/me/users': ({ wealth }, { body }) =>
    ok({ item: Object.assign(wealth.recommenderUser, body) }),
  'GET /users/v1/identities/me/manual_refresh': ({ wealth }) => ok({ item: wealth.recommenderUser }),
});
