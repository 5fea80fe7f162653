import { readPath } from '@/boot/readPath';
import { getBanksByCertId, getBanksByName, getHighInterestBanks } from '../actions';
import { createReducer } from '../core';

type Offer = Record<string, unknown>;

/** Where the values of a row stand in an offer. */
const ROW_PATHS = {
  name: 'product.details.display_name.value',
  altName: 'product.institution.name',
  subtitle: 'product.institution.details.federally_insured.value',
  issuer: 'product.institution.details.display_name.value',
  rating: 'product.institution.details.qh_rating.value',
  image: 'product.institution.details.logo_url.value',
  link: 'derived_details.apply_link.value',
  apy: 'details.apy.value',
  certId: 'product.institution.details.cert_id.value',
};

type BankRow = { [Field in keyof typeof ROW_PATHS]?: unknown } & { offer: Offer };

/** Offers of banks, as rows of a list. */
export interface BankingState {
  bestSavingsAccounts?: BankRow[];
  banks?: BankRow[];
}

const INITIAL_STATE: BankingState = {};

const rowsOf = ({ offers = [] }: { offers?: Offer[] }): BankRow[] =>
  offers.map((offer) => ({
    ...Object.fromEntries(Object.entries(ROW_PATHS).map(([field, path]) => [field, readPath(offer, path)])),
    offer,
  }));

export const banking = createReducer(INITIAL_STATE, (on) => {
  on(getHighInterestBanks.success, (state, reply) => ({ ...state, bestSavingsAccounts: rowsOf(reply) }));
  on(getBanksByName.success, (state, reply) => ({ ...state, banks: rowsOf(reply) }));
  on(getBanksByCertId.success, (state, reply) => ({ ...state, banks: rowsOf(reply) }));
});
