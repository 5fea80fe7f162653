import type {
  GetNetWorthAccountsQuery,
  GetNetWorthRealAssetsQuery,
  NetWorthHomeValueResultByAddressQuery,
} from '@/graphql/generated/operations';

export type NetWorthAccount = NonNullable<GetNetWorthAccountsQuery['netWorthAccounts']>['accounts'][number];

/** A home that the server values, or something whose value the member reports. Amounts are dollars. */
export type RealAsset = NonNullable<GetNetWorthRealAssetsQuery['netWorthRealAssets']>['assets'][number];

export type HomeValueResult = NonNullable<NetWorthHomeValueResultByAddressQuery['netWorthHomeValueResultByAddress']>;
export type HomeValue = NonNullable<HomeValueResult['data']>;
