/*
 * Fits accounts into ExpandableItemList, which picks the visible ones and calls back to have them
 * drawn as a TradelinesList.
 */
import type { ComponentType } from 'react';
import type { CreditFactorRecord } from '../shared/factorRecords';
import { TradelinesList } from '../tradelines/TradelinesList';
import type { TradelineCellProps } from '../tradelines/tradelineCells';
import { ExpandableItemList } from './ExpandableItemList';

interface Props extends Pick<CreditFactorRecord, 'tradelineSections'> {
  /**
   * A component, not an element; each screen passes the cell that suits its factor.
   */
  Row: ComponentType<TradelineCellProps>;
}

export const ExpandableTradelineList = ({ tradelineSections, Row }: Props) => (
  <ExpandableItemList
    sections={tradelineSections}
    getItems={({ tradelines }) => tradelines}
    renderItems={(items, isPriority) => <TradelinesList items={items} isPriority={isPriority} Row={Row} />}
  />
);
