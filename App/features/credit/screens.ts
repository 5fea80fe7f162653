export {
  AgeAndMixOfAccountsScreen,
  BalancesScreen,
  CreditUtilizationScreen,
  PaymentHistoryScreen,
  RecentInquiriesScreen,
} from './factorDetails/factorScreens';
export { CreditScoreHistoryScreen } from './history/CreditScoreHistoryScreen';
export { InquiryDetailsScreen } from './inquiries/InquiryDetailsScreen';
export { CommonQuestionScreen as CreditFactorCommonQuestionScreen } from './questions/CommonQuestionScreen';
export { CommonQuestionsScreen as CreditFactorCommonQuestionsScreen } from './questions/CommonQuestionsScreen';
export { CreditReportScreen } from './report/CreditReportScreen';
export { CreditSimulationScreen as CreditSimulationsScreen } from './simulator/CreditSimulationScreen';
export { CreditSimulationsFAQScreen } from './simulator/CreditSimulationsFAQScreen';
export { CreditScreen } from './tab/CreditScreen';
export { EmptyStateCTAScreen } from './tab/EmptyStateCTAScreen';
export { CreditFactorTipDetailsScreen } from './tips/CreditFactorTipDetailsScreen';
export { CreditFactorTipsScreen } from './tips/CreditFactorTipsScreen';
export { TradelineDetailsScreen } from './tradelineDetails/TradelineDetailsScreen';
