/*
 * Renders the accounts in the order given, with whichever row component the caller passes in.
 * `compositeKey` has to be unique within the list, as React tells the rows apart by it.
 */
import type { ComponentType } from 'react';
import type { TradelineRecord } from '../shared/factorRecords';
import type { TradelineCellProps } from './tradelineCells';

interface Props {
  items: readonly TradelineRecord[];
  isPriority?: boolean;
  Row: ComponentType<TradelineCellProps>;
}

export const TradelinesList = ({ items, isPriority, Row }: Props) =>
  items.map((tradeline, index) => (
    <Row key={tradeline.compositeKey} tradeline={tradeline} isPriority={isPriority} index={index} />
  ));
