import type { GetUserCardsQuery } from '@/graphql/generated/operations';

/** A card that the member says they hold. */
export type UserCard = NonNullable<GetUserCardsQuery['userReportedCreditCards']>['cards'][number];
