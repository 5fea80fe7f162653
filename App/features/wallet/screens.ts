export { IdentificationFailedScreen } from './identify/IdentificationFailedScreen';
export { IdentificationSuccessScreen } from './identify/IdentificationSuccessScreen';
export { IdentifyCardScreen } from './identify/IdentifyCardScreen';
export { IdentifyCreditCardScreen } from './public/IdentifyCreditCardScreen';
