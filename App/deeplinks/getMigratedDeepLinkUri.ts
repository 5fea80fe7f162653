/*
 * Rewrites links that name an old path, so that the rest of the app needs to know only the current
 * ones. A table lists the moves, and the migrator built from it applies the first entry that fits
 * a link's path, values and state. A link that fits none comes back unchanged and unreported. The
 * result isn't looked up again, so an entry must name the final path.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import {
  BankingRoundupIdentifiers,
  CREDIT_CARDS_MARKET_CATEGORIES,
  PersonalLoansRoundupIdentifiers,
} from '@/constants/marketplace';
import { ROUTES } from '@/constants/routes';
import { changeQuery, parse } from '@/sdk/url';
import type { RootState } from '@/store/state';
import { ALL_POSSIBLE_TRANSACTION_CATEGORIES } from './acceptedValues';
import { maskLink } from './maskLink';

type Params = Readonly<Record<string, string>>;

/** Leads the links that name an old path to the new one. */
interface DeepLinkMigration {
  /**
   * Compared with the whole path, letter case included. An entry with neither this nor a prefix
   * fits no link.
   */
  originPath?: string;
  /** In place of `originPath`: every path that begins like this. */
  originPathPrefix?: string;
  /** Only links with these values, which the new link loses. */
  originParams?: Params;
  destinationPath: string;
  /**
   * These win over values of the same name in the old link.
   */
  destinationParams?: Params;
  /** Always, when absent. */
  isEnabled?(state: RootState): boolean;
}

/**
 * Makes one entry for each identifier, so a link with an identifier that isn't listed keeps its
 * old path.
 */
const generateMarketplaceProductCategories = (
  identifiers: object,
  { BROWSE, ALL_OFFERS }: { BROWSE: string; ALL_OFFERS: string },
): DeepLinkMigration[] =>
  Object.values(identifiers).map((categoryIdentifier) => ({
    originPath: `/${BROWSE}`,
    originParams: { categoryIdentifier },
    destinationPath: `/${ALL_OFFERS}`,
    destinationParams: { categoryIdentifier },
  }));

const DEEP_LINK_MIGRATIONS: DeepLinkMigration[] = [
  { originPath: '/rewards', destinationPath: '/market' },
  { originPath: '/maximize', destinationPath: '/market' },
  { originPath: '/homeownership-profile', destinationPath: '/net-worth' },
  { originPath: '/homeownership/profile', destinationPath: '/net-worth' },
  { originPath: '/article-screen', destinationPath: '/webview' },
  ...ALL_POSSIBLE_TRANSACTION_CATEGORIES.map((category) => ({
    originPath: `/transactions/${category}`,
    destinationPath: '/transactions',
    destinationParams: { category: category.toUpperCase() },
  })),
  ...generateMarketplaceProductCategories(BankingRoundupIdentifiers, ROUTES.MARKET.BANKING),
  ...generateMarketplaceProductCategories(PersonalLoansRoundupIdentifiers, ROUTES.MARKET.PERSONAL_LOANS),
  ...generateMarketplaceProductCategories(CREDIT_CARDS_MARKET_CATEGORIES, ROUTES.MARKET.CREDIT_CARDS),
];

const logger = createNamedLogger('DeepLinks/deep-link-migrations');

/** @public */
export const createDeepLinkUriMigrator =
  (migrations: readonly DeepLinkMigration[]) =>
  (uri: string, state: RootState): string => {
    const { pathname, query } = parse(uri);
    const migration = migrations.find(
      ({ originPath, originPathPrefix, originParams = {}, isEnabled }) =>
        (originPathPrefix ? pathname.startsWith(originPathPrefix) : pathname === originPath) &&
        Object.entries(originParams).every(([name, value]) => query[name] === value) &&
        (!isEnabled || isEnabled(state)),
    );
    if (!migration) return uri;

    const { originParams = {}, destinationPath, destinationParams } = migration;
    const moved = uri.replace(/^([^:]*:\/\/[^/?#]*)[^?#]*/, `$1${destinationPath}`);
    // The values that chose the entry go first, then the new ones are added.
    // `categoryIdentifier=cd-rates&x=1` thus becomes `x=1&categoryIdentifier=cd-rates`.
    const migrated = changeQuery(moved, (old) => ({
      ...Object.fromEntries(Object.entries(old).filter(([name]) => !Object.hasOwn(originParams, name))),
      ...destinationParams,
    }));
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MIGRATED_DEEP_LINK, { originalUri: maskLink(uri) });
    logger.info(`migrated deep link ${maskLink(uri)} to ${maskLink(migrated)}`);
    return migrated;
  };

/** Links that were sent out years ago still open the right place. */
export const getMigratedDeepLinkUri = createDeepLinkUriMigrator(DEEP_LINK_MIGRATIONS);
