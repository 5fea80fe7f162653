// Reads any entity, whatever its product type.
import { type ProductType, STATUSES } from '../entityConstants';
import { autoLoans } from './autoLoans';
import { banking } from './banking';
import { creditCards } from './creditCards';
import { educationLoans } from './educationLoans';
import { insurance } from './insurance';
import { investing } from './investing';
import {
  getCanonicalInstitutionType,
  getEntityType,
  getId,
  getOffer,
  getProductType,
  ofInstitution,
  ofProduct,
} from './levels';
import { mortgages } from './mortgages';
import { personalLoans } from './personalLoans';
import { at, derived, detail, type Entity, scaled } from './read';
import { smallBusinessLoans } from './smallBusinessLoans';
import { software } from './software';
import { withDeprecationWarning } from './withDeprecationWarning';

/** @public */
export {
  getCanonicalInstitutionType,
  getEntityType,
  getId,
  getInstitution,
  getOffer,
  getProduct,
  getProductType,
} from './levels';

/**
 * The size is optional, so selectors that take only an entity fit this type as well.
 */
type SizedSelector = (entity: Entity, size?: string) => unknown;
type Selectors = Partial<Record<string, SizedSelector>>;

/** Calls the table's selector for the entity's type. What that one says holds, also if it is nothing. */
const callSelectorBy =
  (getType: (entity: Entity) => unknown) =>
  (target: Entity | Parameters<SizedSelector>, table: Selectors = {}, fallback?: SizedSelector) => {
    // An array is taken as the full argument list, which is how a size travels along with the
    // entity. Anything else, null included, becomes the only argument.
    const args: Parameters<SizedSelector> = Array.isArray(target) ? target : [target];
    // A missing type turns into the text "undefined", which normally has no entry and so leads to
    // the fallback.
    const type = String(getType(args[0]));
    // The own-key check keeps a type such as "constructor" from reaching an inherited function.
    // The `??` covers keys that exist but hold undefined, as `allNamed` and `editorial` produce
    // them. With no selector and no fallback the result is undefined.
    return (Object.hasOwn(table, type) ? (table[type] ?? fallback) : fallback)?.(...args);
  };

/** @public */
export const callSelectorByProductType = callSelectorBy(getProductType);
/** @public */
export const callSelectorByEntityType = callSelectorBy(getEntityType);
/** @public */
export const callSelectorBySubProductType = callSelectorBy((entity) => getSubProductType(entity));

/**
 * The keys must equal the product types that `getProductType` returns. `satisfies` checks them yet
 * keeps the exact selector names of each module, which `SelectorName` needs; an annotation would
 * widen them to any string. The exports below read this table while the module loads, so it has to
 * stand above them.
 */
const MODULES = {
  auto_loans: autoLoans,
  banking,
  credit_cards: creditCards,
  education_loans: educationLoans,
  insurance,
  investing,
  mortgages,
  personal_loans: personalLoans,
  small_medium_business_loans: smallBusinessLoans,
  software,
} satisfies Partial<Record<ProductType, Selectors>>;

type Modules = typeof MODULES;
/**
 * The union of the names in each module, so one module having the name is enough. `getLegacyId` is
 * allowed although banking lacks it, whereas a name found in no module fails to compile.
 */
type SelectorName = { [Type in keyof Modules]: keyof Modules[Type] }[keyof Modules];
type ByProductType = Partial<Record<ProductType, SizedSelector>>;

/** The selector of this name of every product type that has one. */
const allNamed = (name: SelectorName): ByProductType =>
  Object.fromEntries(Object.entries<Selectors>(MODULES).map(([type, selectors]) => [type, selectors[name]]));

/**
 * The arguments go on as one array, so that `callSelectorBy` passes the size to the selector too.
 */
const byProductType =
  (table: ByProductType, fallback?: SizedSelector): SizedSelector =>
  (...args) =>
    callSelectorByProductType(args, table, fallback);

/**
 * The table is built once, when the selector is defined, and not on each call. The fallback serves
 * types without a selector of this name; it never replaces an empty answer from a selector that
 * exists.
 */
const generic = (name: SelectorName, fallback?: SizedSelector) => byProductType(allNamed(name), fallback);

/** What the editors wrote about a bank is asked of the banking selectors alone. */
const editorial = (name: SelectorName) => byProductType({ ...allNamed(name), banking: undefined });

/** @public */
export const getOfferId = (entity: Entity) => getId(getOffer(entity));
/** @public */
export const getProductId = ofProduct(getId);
/** @public */
export const getInstitutionId = ofInstitution(getId);
/** @public */
export const getInstitutionName = ofInstitution(detail('display_name'));
/** @public */
export const getVersionId = at('version_id');
/** @public */
export const getStatus = byProductType({ banking: banking.getDisplayStatus }, at('status'));
/**
 * For banking this compares the display status from the details, for other types the entity's own
 * `status`.
 */
export const isActive = (entity: Entity) => getStatus(entity) === STATUSES.ACTIVE;

/**
 * Dates in JavaScript count milliseconds, so 90 seconds become 90000. `scaled` leaves a missing
 * time missing, where multiplying null would give 0.
 */
const toMilliseconds = (seconds: number) => seconds * 1000;
/** @public */
export const getDateCreatedAt = scaled(at('created_at'), toMilliseconds);
/** @public */
export const getDateUpdatedAt = scaled(at('updated_at'), toMilliseconds);
/** @public */
export const getDateLastIngestedAt = scaled(detail('last_ingested_at'), toMilliseconds);
/** @public */
export const getLoanAmountMax = detail('max_loan_amount');
/** @public */
export const getLoanAmountMin = detail('min_loan_amount');

/**
 * Banking and personal loans define no such selector and get the derived link. Mortgages try that
 * same link first and then sources of their own.
 */
export const getApplyLink = generic('getApplyLink', derived('apply_link'));
/**
 * The scale depends on the product type: a stored 24 comes back as 0.24 for a personal loan and as
 * 24 for a small business loan.
 */
export const getAprMax = generic('getAprMax');
/** @public */
export const getAprMin = generic('getAprMin');
/** @public */
export const getBottomLine = editorial('getBottomLine');
/** @public */
export const getConsBullets = editorial('getConsBullets');
/** @public */
export const getDisableEditorialApplyLinkFlag = generic('getDisableEditorialApplyLinkFlag');
/** @public */
export const getDisclaimer = generic('getDisclaimer');
/** @public */
export const getDisplayName = byProductType({ ...allNamed('getName'), banking: banking.getProductName });
/** @public */
export const getFicoMin = byProductType({
  ...allNamed('getFicoMin'),
  credit_cards: creditCards.getMinimumFICO,
  education_loans: educationLoans.getMinFICO,
});
/** @public */
export const getImageAltText = generic('getImageAltText');
/**
 * Credit cards use the size that is passed along; personal loans ignore it.
 */
export const getImageSrc = generic('getImageSrc');
/**
 * Banking reconciles two stored types, while a type without such a selector takes the canonical
 * one. An institution that carries no product type also ends at the fallback, which reads the type
 * from the entity itself.
 */
export const getInstitutionType = generic('getInstitutionType', getCanonicalInstitutionType);
/** @public */
export const getIsMonetizing = generic('getIsMonetizing', detail('is_monetizing'));
/** @public */
export const getIssuerName = generic('getIssuerName');
/** @public */
export const getLearnMoreLink = generic('getLearnMoreLink');
/** @public */
export const getLegacyId = generic('getLegacyId');
/** @public */
export const getLoanTermMax = generic('getLoanTermMax');
/** @public */
export const getLoanTermMin = generic('getLoanTermMin');
/** @public */
export const getProductName = generic('getProductName');
/** @public */
export const getProsBullets = editorial('getProsBullets');
/** @public */
export const getQualificationsBullets = generic('getQualificationsBullets');
/** @public */
export const getSlug = generic('getSlug');
/**
 * The kind of value varies: education loans parse the rating into a number, while banking and
 * personal loans return what is stored.
 */
export const getStarRating = generic('getStarRating');
/** @public */
export const getStarRatingTooltip = generic('getStarRatingTooltip');
/** @public */
export const getSubProductType: SizedSelector = generic('getSubProductType');

/** @deprecated Use `getDisplayName`. */
export const getName = withDeprecationWarning(generic('getName'), {
  scope: 'common',
  name: 'getName',
  version: '1.66.0',
  migration: 'Use `getDisplayName` instead.',
});

/** Only when the service says so outright. */
export const isNonMonetizing = (entity: Entity) => getIsMonetizing(entity) === false;
