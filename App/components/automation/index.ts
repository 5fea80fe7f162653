export { getLegacyAutomationLabelProps, getLegacyAutomationLabelPropsFromOwnProps } from './legacyLabels';
export {
  type AutomationLabelProps,
  type AutomationProps,
  configureAutomationTaxonomyNode,
  useAutomationLabel,
} from './nodes';
