export const toSentenceCase = (text?: string | null) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '';

export const toTitleCase = (text?: string | null) => (text ?? '').split(' ').map(toSentenceCase).join(' ').trim();

/** "CreditScreen", "dismissModalFSM" and "credit-card" become "credit_screen", "dismiss_modal_fsm" and "credit_card". */
export const snakeCase = (text: string): string =>
  (text.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? []).join('_').toLowerCase();

/** "Credit cards" and "CREDIT_CARDS" become "CreditCards". */
export const pascalCase = (text?: string | null) =>
  snakeCase(text ?? '')
    .split('_')
    .map(toSentenceCase)
    .join('');

/** "CREDIT_CARD" and "credit-card" become "creditCard". */
export const camelCase = (text: string) => {
  const name = pascalCase(text);
  return name.charAt(0).toLowerCase() + name.slice(1);
};
