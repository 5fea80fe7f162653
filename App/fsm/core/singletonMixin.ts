import type { BaseFSM } from './BaseFSM';
import { createMixin } from './mixins';
import type { FsmClass } from './types';

const instances = new WeakMap<object, BaseFSM>();

const mixin = createMixin(
  (Base: FsmClass) =>
    class extends Base {
      // biome-ignore-start lint/complexity/noThisInStatic: each class derived from this one has its own flow
      /** The one flow; the first call creates it. */
      static getInstance<Flow>(this: new () => Flow): Flow {
        const instance = instances.get(this) ?? (this as unknown as FsmClass).create();
        instances.set(this, instance);
        return instance as Flow;
      }

      static getIsInstantiated() {
        return instances.has(this);
      }
      // biome-ignore-end lint/complexity/noThisInStatic: see above
    },
);

/** The flow itself stays as it is: said in full, its type would be too deep for the compiler. */
type Singleton<Flow> = Flow & Pick<NonNullable<typeof mixin.layer>, 'getInstance' | 'getIsInstantiated'>;

/** A flow of which there is one. */
export const singletonMixin = mixin as (<Flow extends FsmClass>(Flow: Flow) => Singleton<Flow>) & typeof mixin;
