/** The A/B experiments that the app asks about. Requests and the cache use all values, in this order. */
export const AB_EXPERIMENT_NAMES = {
  PFM_REWARDS_INFO: 'pfm_rewards_info',
} as const;
