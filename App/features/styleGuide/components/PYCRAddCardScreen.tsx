/*
 * Starts from the given cards and drops one at a time as the controller asks; submitting saves
 * nothing and puts the given cards back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { CardOffer } from '@/features/wallet/search/CardOffer';
import { CardSelectionController } from '@/features/wallet/search/CardSelectionController';
import { ApplicationStyles } from '@/theme';

/** The foot of the card search by itself, with some cards selected. */
export function PYCRAddCardScreen({ cards }: { cards: readonly CardOffer[] }) {
  // The prop counts at mount and on submit; a changed prop alone leaves the selection as it is.
  const [selectedCards, setSelectedCards] = useState(cards);
  // Filters the latest list, so two removals before a render both count.
  const removeCardFromSelectedList = (removed: CardOffer) =>
    setSelectedCards((latest) => latest.filter(({ id }) => id !== removed.id));
  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <CardSelectionController
        cards={selectedCards}
        removeCard={removeCardFromSelectedList}
        canSubmit
        isSaving={false}
        onSubmit={() => setSelectedCards(cards)}
      />
    </View>
  );
}
