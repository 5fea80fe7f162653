export {
  BankingAllProductOffersScreen,
  CreditCardsAllProductOffersScreen,
  PersonalLoansAllProductOffersScreen,
} from './browse/allOffersScreens';
export { BankingSeeMoreScreen, CreditCardsSeeMoreScreen, PersonalLoansSeeMoreScreen } from './browse/seeMoreScreens';
export { ChoosePrimaryCompareCardScreen } from './compare/ChoosePrimaryCompareCardScreen';
export { CompareCardsGridScreen } from './compare/CompareCardsGridScreen';
export { BankingOfferDetailsScreen } from './details/banking/BankingOfferDetailsScreen';
export { CreditCardOfferDetailsScreen } from './details/creditCard/CreditCardOfferDetailsScreen';
export { PersonalLoanOfferDetailsScreen } from './details/personalLoan/PersonalLoanOfferDetailsScreen';
export { MarketplaceScreen } from './MarketplaceScreen';
