import type { ReactNode } from 'react';
import { ImpressionWrapper } from '@/components/impressions';

interface Props {
  eventType: string;
  entityName: string;
  /** The place of its row in the section, and its own in the row. */
  row: number;
  position?: number;
  attributes: object;
  children: ReactNode;
}

export const HistoryImpression = ({ row, position = 0, attributes, ...impression }: Props) => (
  <ImpressionWrapper
    {...impression}
    payload={{
      section_name: 'net_worth_history',
      section_position: row,
      element_position: position,
      additional_attributes: attributes,
    }}
    shouldFlexContainer={false}
  />
);
