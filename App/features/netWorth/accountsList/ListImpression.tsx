/*
 * Wraps something in the list with an impression for analytics, built from its place and its own
 * attributes.
 */
import type { ReactNode } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import { snakeCase } from '@/formatters/letterCase';
import type { ImpressionNames } from '../public/accountGroups';

/** Where in the list something stands, and what analytics calls it. */
export interface ListPlace {
  groupTitle?: string;
  /**
   * Left out for something without a position among the accounts, such as the link in a header.
   */
  index?: number;
  sectionIndex: number;
  /**
   * Without it the children are drawn bare, with no impression.
   */
  analyticsConfig?: ImpressionNames;
}

interface Props extends ListPlace {
  /**
   * Picks selfReportedEntityName instead of entityName.
   */
  isSelfReported?: boolean;
  attributes: object;
  children: ReactNode;
}

export const ListImpression = ({
  groupTitle = '',
  index,
  sectionIndex,
  analyticsConfig,
  isSelfReported,
  attributes,
  children,
}: Props) =>
  analyticsConfig ? (
    <ImpressionWrapper
      eventType={analyticsConfig.eventType}
      entityName={isSelfReported ? analyticsConfig.selfReportedEntityName : analyticsConfig.entityName}
      payload={{
        section_name: snakeCase(groupTitle),
        section_position: sectionIndex,
        element_position: index,
        additional_attributes: attributes,
      }}
      shouldFlexContainer={false}
    >
      {children}
    </ImpressionWrapper>
  ) : (
    children
  );
