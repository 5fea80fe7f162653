import type { EntityType, ProductType, STATUSES } from './entityConstants';

/** One fact of an entity. `type` is the service's tag for the kind of value. */
interface FieldRecord {
  value?: unknown;
  type?: unknown;
}

/** An offer, a product or an institution as the service answers it. A search brings only the fields it asked for. */
export interface MarketplaceEntity {
  id?: string;
  entity_type?: EntityType;
  product_type?: ProductType;
  name?: string;
  status?: keyof typeof STATUSES;
  version_id?: string | number;
  /** Seconds since 1970. */
  created_at?: number;
  updated_at?: number;
  /** The kind of an institution, or "qh_lender" for the content service's old record of a mortgage lender. */
  type?: string;
  external_id?: string;
  /** What the service has stored. */
  details?: Partial<Record<string, FieldRecord>>;
  /** What it worked out for this request. */
  derived_details?: Partial<Record<string, FieldRecord>>;
  /** Of an offer. */
  product?: MarketplaceEntity;
  /** Of a product. */
  institution?: MarketplaceEntity;
  /** The editors' record, if it was asked for; null where they have none. */
  additional_data?: Record<string, unknown> | null;
}
