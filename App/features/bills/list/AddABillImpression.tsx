/*
 * Wraps an invitation to add a bill in an impression wrapper. The event and entity names are fixed
 * here, so the places that use it differ in nothing but the cta_location of the payload.
 */
import type { ReactNode } from 'react';
import { ImpressionWrapper } from '@/components/impressions';

interface Props {
  location: 'all_bills' | 'upcoming_bills' | 'no_upcoming_bills_cta';
  children: ReactNode;
}

/** Around each invitation to add a bill. */
export const AddABillImpression = ({ location, children }: Props) => (
  <ImpressionWrapper
    eventType="add_a_bill_impression"
    entityName="add_a_bill"
    payload={{ additional_attributes: { cta_location: location } }}
    shouldFlexContainer={false}
  >
    {children}
  </ImpressionWrapper>
);
