import type { BaseFSM } from './BaseFSM';
import { createMixin } from './mixins';
import type { FsmClass } from './types';

const instances = new WeakMap<FsmClass, BaseFSM>();

/** A flow of which there is one. */
export const singletonMixin = createMixin(
  (Base: FsmClass) =>
    class extends Base {
      // biome-ignore-start lint/complexity/noThisInStatic: each class derived from this one has its own flow
      /** The one flow; the first call creates it. */
      static getInstance<Flow extends FsmClass>(this: Flow): InstanceType<Flow> {
        const instance = instances.get(this) ?? this.create();
        instances.set(this, instance);
        return instance as InstanceType<Flow>;
      }

      static getIsInstantiated() {
        return instances.has(this);
      }
      // biome-ignore-end lint/complexity/noThisInStatic: see above
    },
);
