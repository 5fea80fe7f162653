import type { ComponentProps } from 'react';
import { LeaveAtOnce } from '../LeaveAtOnce';
import { PYCRCardDetails } from './PYCRCardDetails';

/** One of the member's cards. */
export const PYCRCardDetailsScreen = (props: ComponentProps<typeof PYCRCardDetails>) =>
  props.card?.offer?.details ? <PYCRCardDetails {...props} /> : <LeaveAtOnce />;
