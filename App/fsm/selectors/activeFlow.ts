import type { ProviderAccount } from 'auth-tools/types';
import { readPath } from '@/boot/readPath';
import { FSM_TYPES } from '@/constants/flowTypes';
import type { RootState } from '@/store/state';
import { NativeNavigationFSM } from '../base';

/** The flow whose screen the member sees. */
export const getActiveFlow = (state: RootState) => NativeNavigationFSM.getActiveNavigationFSM(state);

/** The linking of an institution through Yodlee, as far as the store has to do with it. */
export interface YodleeFlow extends Pick<NativeNavigationFSM, 'getCurrentState' | '$performNextTransition'> {
  data: {
    /** `externalId` is the provider id, as text. */
    marketplaceInstitution?: { externalId?: string } | null;
    connectionId?: string;
    selectedProviderAccount?: ProviderAccount | null;
  };
  $loadInBackground(): Promise<unknown>;
  $showError(failure: { hasRequestFailed: boolean }): Promise<unknown>;
}

/** Known by its type: its class would bring the screens of the whole flow along. */
const isYodleeFlow = (flow?: object): flow is YodleeFlow =>
  readPath(flow, '_type') === FSM_TYPES.ACCOUNT_LINKING_YODLEE;

export const getActiveYodleeFlow = (state: RootState) => {
  const flow: object | undefined = getActiveFlow(state);
  return isYodleeFlow(flow) ? flow : undefined;
};

type EmailFlow = NativeNavigationFSM & { $verifyEmail(): Promise<unknown> };

const waitsForEmail = (flow?: NativeNavigationFSM): flow is EmailFlow =>
  flow?.getCurrentState().name === 'WAIT_FOR_EMAIL_VERIFICATION';

/** The flow that waits for the member to follow the link in our e-mail. */
export const getFlowWaitingForEmail = (state: RootState) => {
  const flow = getActiveFlow(state);
  return waitsForEmail(flow) ? flow : undefined;
};
