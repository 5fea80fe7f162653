/** Every feature that has screens. Each is a script of its own. */
export const FEATURE_SCRIPTS = {
  // Each entry is a function, so naming a feature here loads nothing until loadFeature calls it.
  // The paths are written out in full because the bundler has to read them from the source; one
  // put together from the key could not be found.
  accountLinking: () => import('@/features/accountLinking/screens'),
  accounts: () => import('@/features/accounts/screens'),
  articles: () => import('@/features/articles/screens'),
  bills: () => import('@/features/bills/screens'),
  cashFlow: () => import('@/features/cashFlow/screens'),
  cashFlowSetup: () => import('@/features/cashFlowSetup/screens'),
  credit: () => import('@/features/credit/screens'),
  developerMenu: () => import('@/features/developerMenu/screens'),
  home: () => import('@/features/home/screens'),
  identityVerification: () => import('@/features/identityVerification/screens'),
  marketplace: () => import('@/features/marketplace/screens'),
  netWorth: () => import('@/features/netWorth/screens'),
  onboarding: () => import('@/features/onboarding/screens'),
  settings: () => import('@/features/settings/screens'),
  shared: () => import('@/features/shared/screens'),
  spending: () => import('@/features/spending/screens'),
  styleGuide: () => import('@/features/styleGuide/screens'),
  transactions: () => import('@/features/transactions/screens'),
  tuActivation: () => import('@/features/tuActivation/screens'),
  wallet: () => import('@/features/wallet/screens'),
};

/**
 * Comes from the keys above, so a new entry is at once accepted by loadFeature and loadedFeatures,
 * and a misspelt name doesn't compile.
 */
export type Feature = keyof typeof FEATURE_SCRIPTS;

/** The screens of a feature, by name. */
export type ScreensOf<Name extends Feature> = Awaited<ReturnType<(typeof FEATURE_SCRIPTS)[Name]>>;
