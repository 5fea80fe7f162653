export {
  ChainLinkingFinishedScreen,
  ChainLinkingFollowUpScreen,
  ChainLinkingIntroScreen,
} from './chain/chainLinkingScreens';
export { ManageAccountsScreen } from './manage/ManageAccountsScreen';
export { ManagePortalScreen } from './manage/ManagePortalScreen';
export { ManageTUAccountScreen } from './manage/ManageTUAccountScreen';
export { MigrateLostDataWarningScreen } from './migration/MigrateLostDataWarningScreen';
export { MigrationConfirmationScreen } from './migration/MigrationConfirmationScreen';
export { PlaidLinkScreen } from './plaid/PlaidLinkScreen';
export { PlaidTermsOfServiceScreen } from './plaid/PlaidTermsOfServiceScreen';
export { YodleeCTAScreen } from './public/YodleeCTAScreen';
export { DuplicateAuthenticatedPortalScreen, DuplicatePortalInErrorScreen } from './results/duplicatePortalScreens';
export {
  InstitutionNotSupportedErrorScreen,
  MFANotSupportedErrorScreen,
  NoAccountsErrorScreen,
  TryAgainLaterErrorScreen,
} from './results/linkErrorScreens';
export { PlaidMissingInstitutionScreen } from './results/PlaidMissingInstitutionScreen';
export { PlaidRelinkErrorScreen } from './results/PlaidRelinkErrorScreen';
export { YodleeFallbackPromptScreen } from './results/YodleeFallbackPromptScreen';
export { YodleeSuccessScreen } from './results/YodleeSuccessScreen';
export { FDPProvidersScreen } from './search/FDPProvidersScreen';
export { TuDrivenFdpActivationValuePropsScreen } from './takeover/TuDrivenFdpActivationValuePropsScreen';
export { YodleeErrorScreen } from './yodleeErrors/YodleeErrorScreen';
export { YodleeLoginScreen } from './yodleeForm/YodleeLoginScreen';
export { YodleeMFAScreen } from './yodleeForm/YodleeMFAScreen';
