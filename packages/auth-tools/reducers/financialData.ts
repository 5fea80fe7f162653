import type { GetPortalByInstitutionIdQuery } from '@/graphql/generated/operations';
import {
  deleteProviderAccount,
  getPortalForInstitution,
  loginToProvider,
  resetPlaidOnboarding,
  resetYodleeOnboarding,
  startYodleeOnboarding,
} from '../actions';
import { createReducer } from '../core';

type Portal = NonNullable<GetPortalByInstitutionIdQuery['financialPortalByInstitutionId']>;

/** The connection with which the linking flow is busy, and those it has looked up. */
export interface FinancialDataState {
  portalsByInstitutionId: Record<string, Portal>;
  selectedPortalId: string | null;
}

const INITIAL_STATE: FinancialDataState = { portalsByInstitutionId: {}, selectedPortalId: null };

const selectPortal = (state: FinancialDataState, next?: { portalId?: string }): FinancialDataState =>
  next?.portalId ? { ...state, selectedPortalId: next.portalId } : state;

export const financialData = createReducer(INITIAL_STATE, (on) => {
  on(startYodleeOnboarding, selectPortal);
  on(resetYodleeOnboarding, selectPortal);
  on(resetPlaidOnboarding, (state) => ({ ...state, selectedPortalId: null }));
  on(loginToProvider.success, (state, { id }) => ({ ...state, selectedPortalId: id }));
  on(getPortalForInstitution.success, (state, { data }) => {
    const portal = data.financialPortalByInstitutionId;
    const institutionId = portal?.marketplaceInstitution?.id;
    if (!portal || !institutionId) return { ...state, selectedPortalId: null };
    return {
      portalsByInstitutionId: { ...state.portalsByInstitutionId, [institutionId]: portal },
      selectedPortalId: portal.id,
    };
  });
  on(deleteProviderAccount.success, (state, { deletedPortalId }) => ({
    ...state,
    portalsByInstitutionId: Object.fromEntries(
      Object.entries(state.portalsByInstitutionId).filter(([, portal]) => portal.id !== deletedPortalId),
    ),
  }));
});
