import { FLEX_EVENT_INTERACTION_TYPES, LEGACY_AMPLITUDE_EVENT_CATEGORIES } from '@/constants/analytics';
import { pascalCase } from '@/formatters/letterCase';
import type { EventDefinition } from './defineEvent';

/** An event of the tree, as it is tracked. */
export interface AmplitudeEventConfig extends EventDefinition {
  /** "CREDIT_SCORE.VIEW_CARD": the phone names events by it. */
  nodePath: string;
  /** "CreditScore.ViewCard" */
  eventName: string;
  flexConfig?: {
    applicationName: string;
    applicationEventName?: string;
    applicationInteractionElement?: string;
    interactionType?: string;
    applicationFormName?: string;
  };
}

type Named<Node> = Node extends () => infer Category
  ? Named<Category>
  : Node extends EventDefinition
    ? AmplitudeEventConfig
    : { readonly [Key in keyof Node]: Named<Node[Key]> } & { readonly nodePath: string };

interface Branch {
  readonly [key: string]: Branch | EventDefinition;
}

/** What the events were called before their keys changed. Whoever reads them knows no other names. */
const OLD_NAMES: Readonly<Record<string, string>> = { CASH_DASH: 'ZodeDazu', CREDIT_BOOSTERS: 'VazuvuRazezavs' };

const nameOf = (key: string) => OLD_NAMES[key] ?? pascalCase(key);

const isEvent = (node: Branch | EventDefinition): node is EventDefinition => 'eventPropConfigs' in node;

const flexConfigOf = (
  type: EventDefinition['flexEventType'],
  eventName: string,
): AmplitudeEventConfig['flexConfig'] => {
  const names = eventName.split('.');
  const [applicationName] = names;
  const last = names[names.length - 1];
  switch (type) {
    case 'BETA_APP_VIEW_EVENT':
      return { applicationName, applicationEventName: last };
    case 'BETA_INTERACTION_EVENT':
      return {
        applicationName,
        applicationInteractionElement: last,
        interactionType: FLEX_EVENT_INTERACTION_TYPES.TAP,
      };
    case 'BETA_INPUT_FLOW_EVENT':
      return { applicationName, applicationFormName: last };
  }
};

const nameNode = (node: Branch | EventDefinition, nodePath: string, eventName: string): object => {
  if (isEvent(node)) {
    const { flexEventType } = node;
    return {
      ...node,
      nodePath,
      eventName,
      ...(flexEventType && { flexConfig: flexConfigOf(flexEventType, eventName) }),
    };
  }
  // Events of the data warehouse are called by their key alone.
  const isOfWarehouse = nodePath.startsWith(LEGACY_AMPLITUDE_EVENT_CATEGORIES.DWH);
  const named: Record<string, object | string> = { nodePath: isOfWarehouse ? nodePath : eventName };
  for (const key of Object.keys(node)) {
    named[key] = nameNode(node[key], `${nodePath}.${key}`, isOfWarehouse ? key : `${eventName}.${nameOf(key)}`);
  }
  return named;
};

/** Gives every event of the tables its name, when something of its category is first asked for. */
export const nameEvents = <Tree extends Record<string, (() => Branch) | Branch | EventDefinition>>(tree: Tree) => {
  const named = {};
  for (const [key, node] of Object.entries(tree)) {
    let category: object | undefined;
    const get = () => {
      category ??= nameNode(typeof node === 'function' ? node() : node, key, nameOf(key));
      return category;
    };
    Object.defineProperty(named, key, { enumerable: true, get });
  }
  return named as Omit<Named<Tree>, 'nodePath'>;
};
