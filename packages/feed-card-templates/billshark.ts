/**
 * Texts for a form that asks for a bill's provider and monthly amount, followed by the texts,
 * status values and logo size for the state of a negotiation.
 */
export const BILLSHARK_SETUP = {
  BILL_AMOUNT_INPUT_LABEL: 'Your monthly bill amount',
  BILL_AMOUNT_PLACEHOLDER: 'Enter an amount',
  BILL_AMOUNT_PLACEHOLDER_V2: 'Your monthly bill amount',
  PROVIDER_INPUT_LABEL: 'Choose a bill provider',
  PROVIDER_PLACEHOLDER: 'Select provider',
  PROVIDER_PLACEHOLDER_V2: 'Your bill provider',
  CTA: 'Learn More',
} as const;

/**
 * The lower-case values are spelled as in a bill's `status` field, so they can't be reworded like
 * the labels.
 */
export const BILLSHARK_STATUS = {
  CTA: 'See details',
  NEW: 'new',
  IN_PROGRESS: 'in_progress',
  REQUIRES_INFORMATION: 'requires_information',
  FAILED: 'failed',
  SUCCESS: 'success',
  CANCELLED: 'cancelled',
  LOGO_DIMENSIONS: { HEIGHT: 56, WIDTH: 56 },
  PROGRESS_LABELS: { SUBMITTED: 'Submitted', NEGOTIATING: 'Negotiating', DONE: 'Done' },
} as const;
