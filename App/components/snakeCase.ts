/** "CreditScreen", "dismissModalFSM" and "credit-card" become "credit_screen", "dismiss_modal_fsm" and "credit_card". */
export const snakeCase = (text: string): string =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toLowerCase();
