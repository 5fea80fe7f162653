export { AutomationLabelIds } from './AutomationLabelIds';
export { getLegacyAutomationLabelProps, getLegacyAutomationLabelPropsFromOwnProps } from './legacyLabels';
export { type AutomationProps, configureAutomationTaxonomyNode, useAutomationLabel } from './nodes';
