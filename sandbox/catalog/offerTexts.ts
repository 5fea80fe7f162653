/** What an offer shows where it has no value; the app hides such a row. */
export const NOT_AVAILABLE = 'N/A';

/** A highlight of an offer. */
export const driver = (
  label: string,
  value: string,
  valueTooltip: string | null = null,
  description: string | null = null,
) => ({
  label,
  value,
  description,
  valueTooltip,
});

export const dollars = (amount: number) => `$${amount.toLocaleString('en-US')}`;

/** The texts whose conditions hold. */
export const textsOf = (texts: [holds: boolean, text: string][]) =>
  texts.filter(([holds]) => holds).map(([, text]) => text);
