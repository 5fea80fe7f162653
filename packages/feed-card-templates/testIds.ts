/** How UI tests find the parts of a card. */
export const TEST_IDS = {
  cardActionButton: 'cardActionButton',
  cardContainer: 'cardContainer',
  cardFooterCTA: 'cardFooterCTA',
  cardTitleText: 'cardTitleText',
  freeMoneyLabel: 'freeMoneyLabel',
  inputAddress: 'inputAddress',
  inputText: 'inputText',
  picker: 'picker',
  progressBubble: 'progressBubble',
  progressBubbles: 'progressBubbles',
  progressStep: 'progressStep',
  progressText: 'progressText',
} as const;
