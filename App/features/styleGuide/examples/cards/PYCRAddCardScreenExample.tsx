/*
 * Shows the screen for adding a card with seven entries. They use four different ids, as three of
 * them occur twice.
 */
import { PYCRAddCardScreen } from '../../components/PYCRAddCardScreen';
import { getCardImageUrl } from './getCardImageUrl';

const CARDS = ['3213', '3098', '3094', '65533', '3213', '3098', '3094'].map((id) => ({
  id,
  details: { imageSourceLarge: getCardImageUrl(id) },
}));

export const PYCRAddCardScreenExample = () => <PYCRAddCardScreen cards={CARDS} />;
PYCRAddCardScreenExample.displayName = 'PYCR Add Card Example';
