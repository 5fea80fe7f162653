/** These reasons for a thin file may come from a slip in what the member entered. */
export const isWorthRetrying = (thinFileReason: string | null | undefined) =>
  thinFileReason === 'NO_DATA' || thinFileReason === 'FAIL_VERIFICATION';
