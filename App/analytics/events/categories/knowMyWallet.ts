import { event } from '../defineEvent';

/** Which credit cards the member has. */
export const KNOW_MY_WALLET = {
  HOME_MODULE: { VIEWED_PAGE: event('Saw the wallet on the home screen') },
  IDENTIFY_CARD: {
    CARD_SELECTED: event('Told us which product a linked card is'),
    VIEWED_PAGE: event('Was asked which product a linked card is'),
  },
  DONT_SEE_CARD: {
    VIEWED_PAGE: event('Did not find the card'),
    EMAIL_US: event('Set out to write to us about that card'),
  },
  ADD_A_CARD: event('Set out to add a card'),
  CREDIT_CARD_DETAILS: event('Opened a card of the wallet'),
  ALL_CARDS_IDENTIFIED: { VIEWED_PAGE: event('Saw that we know all cards now') },
};
