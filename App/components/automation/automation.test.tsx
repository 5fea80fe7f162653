/*
 * Draws two sibling nodes inside a parent node and compares the test ids of their texts under
 * three settings of the automation context. A second test covers the fixed ids, which are built
 * without any context.
 */
import { render, screen } from '@testing-library/react-native';
import { AutomationContext } from '../contexts';
import { AppText } from '../text/AppText';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelProps } from '.';

interface BillProps {
  index: number;
  payee?: string;
}

const Bill = configureAutomationTaxonomyNode({
  defaultBaseNodeName: 'Item',
  // The first bill has no payee, so its name falls back to `Item` and its label to `Item[0]`; the
  // second one becomes `Rent[1]`.
  extractNodeNameFromProps: ({ payee }: BillProps) => payee,
  indexPropName: 'index',
})(({ index }: BillProps) => (
  <AppText automationNodeName="Due" legacyId="dueDate">
    {index}
  </AppText>
));

const Bills = configureAutomationTaxonomyNode()(() => (
  <>
    <Bill index={0} />
    <Bill index={1} payee="Rent" />
  </>
));

it.each([
  [{}, ['BillsScreen.Item[0].Due', 'BillsScreen.Rent[1].Due']],
  [{ useLegacyAutomation: true }, ['dueDate', 'dueDate']],
  [{ disableLabels: true }, [undefined, undefined]],
])('labels a view by its place among the nodes: %j', (automation, labels) => {
  render(
    <AutomationContext.Provider value={automation}>
      <Bills automationNodeName="BillsScreen" />
    </AutomationContext.Provider>,
  );
  // The texts are the indexes 0 and 1, found in the order in which they are drawn.
  expect(screen.getAllByText(/^[01]$/).map(({ props }) => props.testID)).toEqual(labels);
});

it('tells apart the items that share a fixed id', () => {
  // An index of 0 counts as a part: the ids are `tile-0` and `tile-1`.
  expect(getLegacyAutomationLabelProps('tile')).toEqual({ testID: 'tile' });
  expect(getLegacyAutomationLabelProps('tile', 0)).not.toEqual(getLegacyAutomationLabelProps('tile', 1));
});
