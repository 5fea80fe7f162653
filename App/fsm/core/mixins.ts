import { extendFSM, type Statics } from './extendFSM';
import type { FsmClass, FsmData } from './types';

/** Adds behaviour to a flow class. Its options are data of the flow. */
interface Mixin<Base extends FsmClass = FsmClass, Layer extends Base = Base> {
  <Flow extends Base>(Flow: Flow, options?: FsmData<Flow> & FsmData<Layer>): WithLayer<Flow, Layer>;
  /** Tells `applyMixins` what the mixin adds. There is no such value. */
  layer?: Layer;
}

type WithLayer<Flow, Layer> = Flow extends FsmClass
  ? Layer extends FsmClass
    ? Statics<Flow> & Statics<Layer> & { new (): InstanceType<Flow> & InstanceType<Layer> }
    : never
  : never;

/** Makes a mixin of a function that derives a class. Applied again to the same flow, it only takes the new options. */
export const createMixin = <Base extends FsmClass, Layer extends Base>(derive: (Base: Base) => Layer) => {
  const mixin = (Flow: Base, options?: object) => {
    const isApplied = Flow.includesMixin(mixin);
    const Mixed = extendFSM(isApplied ? Flow : derive(Flow), { data: options });
    Mixed._mixins = isApplied ? Flow._mixins : [...Flow._mixins, mixin];
    return Mixed;
  };
  return mixin as unknown as Mixin<Base, Layer>;
};

type MixinEntry = { layer?: unknown } | { mixin: { layer?: unknown }; options: object };

type LayerOf<Entry> = Entry extends { mixin: { layer?: infer Layer } }
  ? Layer
  : Entry extends { layer?: infer Layer }
    ? Layer
    : never;

type WithMixins<Flow, Entries> = Entries extends readonly [infer First, ...infer Rest]
  ? WithMixins<WithLayer<Flow, LayerOf<First>>, Rest>
  : Flow;

/** Applies mixins in the order of the list: the first lies directly over the flow, the last meets a call first. */
export const applyMixins = <Flow extends FsmClass, const Entries extends readonly MixinEntry[]>(
  Flow: Flow,
  entries: Entries,
) =>
  entries.reduce<FsmClass>((Base, entry) => {
    const { mixin, options } = 'mixin' in entry ? entry : { mixin: entry, options: undefined };
    return (mixin as Mixin)(Base, options);
  }, Flow) as unknown as WithMixins<Flow, Entries>;
