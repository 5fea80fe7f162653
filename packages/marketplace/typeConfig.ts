import type { EntityType, ProductType } from './entityConstants';

/** @public */
export { ENTITY_TYPES, PRODUCT_TYPES } from './entityConstants';

/** An entity holds its child of the next type, under that type's `singular`. */
export const ENTITY_TYPES_ORDERING = ['offers', 'products', 'institutions'] as const satisfies readonly EntityType[];

interface EntityTypeConfig {
  /** Its part of the service's path, and the member of the answer that holds the entities. */
  namespace: EntityType;
  /** Its member in the entity around it, and the prefix of its fields in a query. */
  singular: 'offer' | 'product' | 'institution';
  /** Without the list, all are. */
  supportedProductTypes?: readonly ProductType[];
}

export const ENTITY_TYPES_CONFIG: Readonly<Record<EntityType, EntityTypeConfig>> = {
  offers: { namespace: 'offers', singular: 'offer' },
  products: { namespace: 'products', singular: 'product' },
  institutions: {
    namespace: 'institutions',
    singular: 'institution',
    supportedProductTypes: [
      'auto_loans',
      'banking',
      'credit_cards',
      'education_loans',
      'insurance',
      'investing',
      'personal_loans',
      'software',
    ],
  },
};

interface ProductTypeConfig {
  marketplace: { endpoint: ProductType };
  /** Where the content service has the editors' records about its entities. */
  wp?: Partial<Record<EntityType, string>>;
}

export const PRODUCT_TYPES_CONFIG: Readonly<Record<ProductType, ProductTypeConfig>> = {
  auto_loans: { marketplace: { endpoint: 'auto_loans' } },
  banking: {
    marketplace: { endpoint: 'banking' },
    wp: { products: 'banking-products', institutions: 'banking-institutions' },
  },
  credit_cards: { marketplace: { endpoint: 'credit_cards' }, wp: { offers: 'credit-card-offers' } },
  education_loans: { marketplace: { endpoint: 'education_loans' } },
  first_time_home_buyer_programs: { marketplace: { endpoint: 'first_time_home_buyer_programs' } },
  insurance: { marketplace: { endpoint: 'insurance' } },
  investing: { marketplace: { endpoint: 'investing' }, wp: { offers: 'investing-offers' } },
  mortgages: { marketplace: { endpoint: 'mortgages' }, wp: { products: 'lenders' } },
  personal_loans: { marketplace: { endpoint: 'personal_loans' } },
  small_medium_business_loans: { marketplace: { endpoint: 'small_medium_business_loans' } },
  software: { marketplace: { endpoint: 'software' } },
};

/** What an entity's `additional_data` takes over from its content record. */
export const WP_ENTITY_PROPS_WHITELIST = [
  'author',
  'date',
  'date_gmt',
  'id',
  'modified',
  'modified_gmt',
  'slug',
  'title',
] as const;
