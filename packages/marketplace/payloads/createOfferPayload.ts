import { cqLeaf, cqNode, type QueryItem } from './query';
import { type CategorySpend, defaultCategorySpend, requiredSpendCategories } from './spendCategories';

/** The body of an offer search. */
interface OfferPayload {
  /** The member for whom rewards and odds are worked out. */
  parameters: {
    category_spend: CategorySpend;
    debt_payment: number;
    fico_score: number;
    number_of_months: number;
    total_debt: number;
    existing_card_apr?: number;
  };
  query: QueryItem[];
  sort: { field: string; order: string }[];
  pagination: { offset: number; limit: number };
  fields: readonly string[];
}

/** Builds an offer search step by step. `getJSON` gives the payload itself, so later steps show in it. */
export const createOfferPayload = () => {
  const payload: OfferPayload = {
    parameters: {
      category_spend: { ...defaultCategorySpend },
      debt_payment: 0,
      fico_score: 750,
      number_of_months: 24,
      total_debt: 0,
    },
    query: [],
    sort: [],
    pagination: { offset: 0, limit: 3 },
    fields: [],
  };
  const { parameters } = payload;
  const setter = (name: Exclude<keyof typeof parameters, 'category_spend'>) => (value: number) => {
    parameters[name] = value;
  };

  return {
    addQueryParam(field: string, type: string, value: unknown) {
      payload.query.push(cqLeaf(field, type, value));
    },
    addComplexQuery(item: QueryItem) {
      payload.query.push(item);
    },
    /** Joins these items with all that was asked so far. */
    addRootComplexQuery(type: string, items: readonly QueryItem[]) {
      payload.query = [cqNode(type, [...items, cqNode('and', payload.query)])];
    },
    addSortField(field: string, order: string) {
      payload.sort.push({ field, order });
    },
    /** Replaces those named before. */
    addFields(fields: readonly string[]) {
      payload.fields = fields;
    },
    setPagination(offset: number, limit: number) {
      payload.pagination = { offset, limit };
    },
    setFicoScore: setter('fico_score'),
    setNumberOfMonths: setter('number_of_months'),
    setTotalDebt: setter('total_debt'),
    setDebtPayment: setter('debt_payment'),
    setExistingCardAPR: setter('existing_card_apr'),
    setCategorySpend(category: string, amount: number) {
      parameters.category_spend[category] = amount;
    },
    /** Takes this very record, and fills its gaps with 0. */
    setAllCategorySpend(spend: CategorySpend = {}) {
      if (Object.keys(spend).length === 0) return;
      for (const category of requiredSpendCategories) spend[category] ||= 0;
      parameters.category_spend = spend;
    },
    getFicoScore: () => parameters.fico_score,
    getNumberOfMonths: () => parameters.number_of_months,
    getTotalDebt: () => parameters.total_debt,
    getAllCategorySpend: () => parameters.category_spend,
    getPagination: () => payload.pagination,
    getJSON: () => payload,
  };
};

export type OfferPayloadBuilder = ReturnType<typeof createOfferPayload>;
