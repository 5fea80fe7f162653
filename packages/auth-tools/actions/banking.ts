/*
 * Searches for bank products by yield, by name or by certificate id. Each creator fills in
 * defaults, builds a list of conditions with `isOfType` and `isIn`, and passes it to the same
 * `search` call along with the caller's `options` and request. All are made by one factory that
 * marks them as questions and types their options with the banking client.
 */
import type { ServiceClients } from '@/sdk';
import type { ServerRequest } from '@/sdk/http';
import { createAsyncActionFactory, JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, type RequestOptions } from '../core';

/** The app's store has no such client and asks for none of these. */
const createBankingRequest = createAsyncActionFactory<RequestOptions & Pick<ServiceClients, 'BankingProductsSDK'>>(
  JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE,
  { isQuestion: true },
);

/**
 * Taken from the client's second parameter, so that `options` follows the signature of `search`.
 */
type Query = Parameters<ServiceClients['BankingProductsSDK']['search']>[1];

interface Call {
  serverRequest?: ServerRequest;
  options?: Query;
}

type BankSearch = Call & { bankType?: string; sort?: readonly { field: string; order: 'asc' | 'desc' }[] };

/**
 * These paths are put in front of field names, so a condition on `name` reads
 * `offer.product.institution.name`.
 */
const PRODUCT = 'offer.product.details';
const INSTITUTION = 'offer.product.institution';
const SAVINGS = 'SAVINGS';

/**
 * `isOfType('SAVINGS')` asks that `offer.product.details.sub_product_type` equals SAVINGS.
 */
const isOfType = (value: string) => ({ field: `${PRODUCT}.sub_product_type`, type: 'eq', value });
const isIn = (field: string, value: readonly unknown[]) => ({ field: `${INSTITUTION}.${field}`, type: 'in', value });

/** The savings accounts with the highest yield. */
export const getHighInterestBanks = createBankingRequest(
  'getHighInterestBanks',
  ({ serverRequest, limit = 2, options }: Call & { limit?: number } = {}) => ({
    // Yield decides first and priority settles ties: of two offers at 4.5 with priorities 1 and 3,
    // the one with 1 comes first. A priority of 0 keeps an offer out altogether.
    makeRequest: (_state, { BankingProductsSDK }) =>
      BankingProductsSDK.search(
        {
          query: [
            isOfType(SAVINGS),
            { field: `${PRODUCT}.priority`, type: 'gt', value: 0 },
            { field: 'offer.details.display_pages', type: 'contains_one_of', value: ['IPX_CARDS'] },
          ],
          sort: [
            { field: 'offer.details.apy', order: 'desc' },
            { field: `${PRODUCT}.priority`, order: 'asc' },
          ],
          pagination: { offset: 0, limit },
        },
        options,
        serverRequest,
      ),
  }),
);

export const getBanksByName = createBankingRequest(
  'getBanksByName',
  ({
    serverRequest,
    bankType = SAVINGS,
    bankNames = [],
    options,
    sort = [],
  }: BankSearch & { bankNames?: readonly string[] } = {}) => ({
    // A bank matches by its legal or its display name. With no names given, the request still goes
    // out, with an empty list in both conditions.
    makeRequest: (_state, { BankingProductsSDK }) =>
      BankingProductsSDK.search(
        {
          query: [
            isOfType(bankType),
            { type: 'or', value: [isIn('name', bankNames), isIn('details.display_name', bankNames)] },
          ],
          sort,
        },
        options,
        serverRequest,
      ),
  }),
);

export const getBanksByCertId = createBankingRequest(
  'getBanksByCertId',
  ({
    serverRequest,
    bankType = SAVINGS,
    certIds = [],
    options,
    sort = [],
  }: BankSearch & { certIds?: readonly (string | number)[] } = {}) => ({
    // There is no pagination here, nor in the search by name, so how many come back is up to the
    // service.
    makeRequest: (_state, { BankingProductsSDK }) =>
      BankingProductsSDK.search(
        { query: [isOfType(bankType), isIn('details.cert_id', certIds)], sort },
        options,
        serverRequest,
      ),
  }),
);
