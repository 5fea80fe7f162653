import type { BaseFSM } from './BaseFSM';
import { createMixin } from './mixins';
import type { FsmClass } from './types';

/** A flow of which there is one. */
export const singletonMixin = createMixin(
  (Base: FsmClass) =>
    class extends Base {
      static _instance?: BaseFSM;

      /** The one flow, created by the first call. */
      static getInstance<C extends FsmClass>(this: C & { _instance?: BaseFSM }): InstanceType<C> {
        this._instance ??= this.create();
        return this._instance as InstanceType<C>;
      }

      static getIsInstantiated() {
        return this._instance !== undefined;
      }
    },
);
