import { LeaveAtOnce } from '../LeaveAtOnce';
import type { UserCard } from '../rewards/UserCard';
import { PYCRCardDetails } from './PYCRCardDetails';

interface Props {
  card: UserCard & { cardValueStatement?: string };
  /** All that the member has reported. */
  filteredUserCards: readonly UserCard[];
}

/** One of the member's cards. */
export const PYCRCardDetailsScreen = (props: Props) =>
  props.card?.offer?.details ? <PYCRCardDetails {...props} /> : <LeaveAtOnce />;
