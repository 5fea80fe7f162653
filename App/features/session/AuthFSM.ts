import { NativeBaseFSM } from '@/fsm/base/NativeBaseFSM';
import { extendFSM, FSM_TYPES, singletonMixin } from '@/fsm/core';

/** A request that was refused because nobody is signed in. */
export interface UnauthenticatedRequest {
  requestName: string;
  requestId?: string;
  url: string;
  httpStatusCode: number;
  httpMethod: string;
}

export class AuthFSM extends singletonMixin(extendFSM(NativeBaseFSM, {
  type: FSM_TYPES.AUTH,
})) {
  handleUnauthenticatedRequest(_request: UnauthenticatedRequest) {}
}
