import { createContext, type ReactNode, useContext } from 'react';
import { useSelector } from 'react-redux';
import type { Action, Middleware as ReduxMiddleware } from 'redux';
import { createNamedLogger } from '@/boot/logging';
import type { AbSDK, AbVariant } from '@/sdk/visitor';

/** The variant of each test that a visitor sees, by the name of the test. */
type Variants = Readonly<Record<string, AbVariant>>;

const REQUESTED = 'AB_VARIANTS_REQUESTED';
const RECEIVED = 'AB_VARIANTS_RECEIVED';

const logger = createNamedLogger('@analytics/web/experiments');

export const Actions = {
  requestVariants: (uuid: string) => ({ type: REQUESTED, uuid }) as const,
  receiveVariants: (variants: Variants) => ({ type: RECEIVED, variants }) as const,
};

/** Installed under the key `experiments`. */
export const Reducer = (state: Variants = {}, action: Action): Variants =>
  action.type === RECEIVED ? (action as ReturnType<typeof Actions.receiveVariants>).variants : state;

/** Asks the A/B server. Without an answer everybody sees what they always saw. */
const Middleware =
  (service: ReturnType<typeof AbSDK>): ReduxMiddleware =>
  ({ dispatch }) =>
  (next) =>
  (action) => {
    const { type, uuid } = action as ReturnType<typeof Actions.requestVariants>;
    if (type === REQUESTED) {
      service
        .getVariantsFromABServer(uuid)
        .then((variants) => {
          service.setActiveVariants(Object.values(variants));
          dispatch(Actions.receiveVariants(variants));
        })
        .catch((error) => logger.warn('the variants are not known', error));
    }
    return next(action);
  };

const CONTROL = 'control';
const VariantContext = createContext(CONTROL);

interface VariantProps {
  /** In lower case. */
  name: string;
  children?: ReactNode;
}

/** Shows its children to the visitors who see this variant of the experiment around it. */
export const Variant = ({ name, children }: VariantProps) => (useContext(VariantContext) === name ? children : null);

export const Control = ({ children }: { children?: ReactNode }) => <Variant name={CONTROL}>{children}</Variant>;

/** An experiment whose variant is known. */
const Component = ({ variantName = CONTROL, children }: { variantName?: string; children?: ReactNode }) => (
  <VariantContext.Provider value={variantName}>{children}</VariantContext.Provider>
);

/** An experiment that finds its variant in the store. */
export const Container = ({ test, children }: { test: string; children?: ReactNode }) => {
  const variant = useSelector(({ experiments }: { experiments: Variants }) => experiments[test]);
  return <Component variantName={variant?.variantName}>{children}</Component>;
};

const parts = { Actions, Reducer, Container, Variant, Control };

/** What a page needs for A/B tests. */
export const AB = Object.assign(
  (config: { AbSDK: ReturnType<typeof AbSDK> }) => ({ ...parts, Component, Middleware: Middleware(config.AbSDK) }),
  parts,
);
