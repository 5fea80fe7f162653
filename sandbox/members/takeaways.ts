/*
 * Sums up the month in a single takeaway built from the cash flow, whose wording, condition and
 * advice all turn on the sign of what remains.
 */
import { dollars } from '../catalog/offerTexts';
import { cashFlowOf } from './cashFlow';
import type { Member } from './member';

/** What stands out in the month so far. */
export const topTakeawaysOf = (member: Member, today: string) => {
  if (member.money.portals.length === 0) return [];
  const { remaining } = cashFlowOf(member, today, today);
  // Exactly zero still counts as enough.
  const isEnough = remaining >= 0;
  // The sign is dropped because the word after the amount carries it: -120.6 becomes 121 short.
  const amount = dollars(Math.round(Math.abs(remaining)));
  return [
    {
      label: 'This month',
      takeaway: isEnough ? `${amount} left` : `${amount} short`,
      body: isEnough ? 'Put some of it aside before it is gone.' : 'Your bills and spending are above your income.',
      theme: 'CASH_FLOW',
      subtheme: 'REMAINING',
      condition: isEnough ? 'POSITIVE' : 'NEGATIVE',
      actions: [
        {
          name: 'see_cash_flow',
          text: 'See cash flow',
          target: null,
          mobileTarget: 'quillhaven-app://open/cash-flow',
          targetType: 'NAVIGATION',
        },
      ],
    },
  ];
};
