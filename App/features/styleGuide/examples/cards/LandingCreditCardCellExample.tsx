/*
 * Shows the wallet's landing cell for a credit card, with and without sample data and a bottom
 * border. The cells share one picture address and a press handler that does nothing, so they
 * differ in their texts, rates and flags.
 */
import { StyleSheet } from 'react-native';
import { LandingCreditCardCell } from '@/features/wallet/landing/LandingCreditCardCell';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';
import { getCardImageUrl } from './getCardImageUrl';

/**
 * The map spreads the card first and then adds index, picture and handler, so these would win over
 * fields of the same name. The index is the position in this list, starting at 0.
 */
const SAMPLES = [
  {
    title: 'Card with shadow and sample data',
    cardName: 'This is the card name prop',
    bonusRate: 9,
    bonusCurrency: 'Points',
    isSampleData: true,
  },
  {
    title: 'Card with border bottom and sample data',
    cardName: 'Card name prop',
    bonusRate: 2.1,
    bonusCurrency: 'Dogs',
    isSampleData: true,
    showBorderBottom: true,
  },
  { title: 'Plain card', cardName: 'This is the card name', bonusRate: 8, bonusCurrency: 'Cats' },
  {
    title: 'Card with shadow',
    cardName: 'Shadow is below the card not on the art',
    bonusRate: 4,
    bonusCurrency: 'Pork',
  },
].map((card, index) => ({ ...card, index, cardImageUrl: getCardImageUrl(3213), onPressCta: doNothing }));

export const LandingCreditCardCellExample = () => (
  <Samples of={LandingCreditCardCell} samples={SAMPLES} style={styles.column} />
);
LandingCreditCardCellExample.displayName = 'LandingCreditCardCellExample';

const styles = StyleSheet.create({ column: { paddingVertical: 30 } });
