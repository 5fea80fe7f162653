import { type ComponentType, createContext, useContext } from 'react';
import { readNumber } from '@/boot/readPath';
import { AutomationContext } from '../contexts';

/**
 * UI tests find a view by its place among named nodes: "CreditScreen.ScoreCard.Title". The screen is the first node;
 * components become further ones by `configureAutomationTaxonomyNode`.
 */
const NodePathContext = createContext('');

export interface AutomationProps {
  /** Names the component in UI tests, in PascalCase with its kind at the end: "ContinueButton". */
  automationNodeName?: string;
}

/** Of a text or picture that is labelled itself. */
export interface AutomationLabelProps extends AutomationProps {
  /** By which tests of older screens find it, in place of its name. */
  legacyId?: string;
}

interface NodeOptions<Props> {
  /** For a component that nobody named. */
  defaultNodeName?: string;
  extractNodeNameFromProps?: (props: Props) => string | null | undefined;
  /** The property that holds the position among siblings; may be a path ("analyticsProps.index"). */
  indexPropName?: string;
  /** For a component that has a position and no name. */
  defaultBaseNodeName?: string;
}

const joinPath = (path: string, name: string) => (path && name ? `${path}.${name}` : path || name);

/**
 * The properties that label a native view. Without a name of its own ("") it is found as the node around it;
 * with `undefined` it gets no label.
 */
export const useAutomationLabel = (nodeName: string | undefined, legacyId = nodeName): { testID?: string } => {
  const path = useContext(NodePathContext);
  const { useLegacyAutomation, disableLabels } = useContext(AutomationContext) ?? {};
  if (nodeName === undefined || disableLabels) return {};
  // Tests of older screens know a view by an id or its name alone.
  return { testID: (useLegacyAutomation ? legacyId : joinPath(path, nodeName)) || undefined };
};

/** Makes a component a node: what it draws is labelled as a part of it. */
export const configureAutomationTaxonomyNode =
  <OptionProps extends object>({
    defaultNodeName,
    extractNodeNameFromProps,
    indexPropName,
    defaultBaseNodeName,
  }: NodeOptions<OptionProps> = {}) =>
  <Props extends OptionProps>(Component: ComponentType<Props>) => {
    const componentName = Component.displayName || Component.name;

    function AutomationNode(props: Props & AutomationProps) {
      const path = useContext(NodePathContext);
      const index = indexPropName === undefined ? undefined : readNumber(props, indexPropName);
      const name =
        props.automationNodeName ??
        extractNodeNameFromProps?.(props) ??
        (index === undefined ? undefined : defaultBaseNodeName) ??
        defaultNodeName ??
        componentName;
      return (
        <NodePathContext.Provider value={joinPath(path, index === undefined ? name : `${name}[${index}]`)}>
          <Component {...props} />
        </NodePathContext.Provider>
      );
    }
    AutomationNode.displayName = componentName;
    return AutomationNode;
  };
