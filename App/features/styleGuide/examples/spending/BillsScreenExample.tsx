import { Cell } from '@/components/cells/Cell';
import { Spending } from '@/navigation/screenConfigs/Spending';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { Samples } from '../Samples';
import { BILLS_SCENARIOS, type BillsScenario } from './billsScenarios';

const SAMPLES = Object.entries(BILLS_SCENARIOS).map(([title, passProps]) => ({ title, passProps }));

/** The real screen. What is due it always reads from the member's own bills, and the others once it has them. */
export const BillsScreenExample = () => <Samples of={ScenarioCell} samples={SAMPLES} />;
BillsScreenExample.displayName = 'Bills Screen';

function ScenarioCell({ title, passProps }: { title: string; passProps: BillsScenario }) {
  const { push } = useNavigate();
  return <Cell title={title} onPress={() => push(withProps(Spending.AllBills, passProps))} />;
}
