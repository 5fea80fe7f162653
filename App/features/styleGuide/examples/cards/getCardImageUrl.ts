/** Where the picture of a card would be. The samples aren't active, and so show none. */
export const getCardImageUrl = (cardId: number | string) => `//staging.quillhaven.test/cards/${cardId}.png`;
