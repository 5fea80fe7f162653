/** What a member agrees to before their credit score is looked up. */
export const CURRENT_TU_TOS =
  'By checking “I agree”, I authorize Quillhaven and its wholly-owned subsidiaries to request consumer reports from TransUnion periodically, for as long as I use this service, and to use them to provide me with (1) access to my free credit score, with periodic updates to that score and the report behind it, and (2) recommendations of financial products and services that may be of interest to me, including products and services that are offered by Quillhaven’s partners.\u00a0' +
  'I also authorize Quillhaven to share my credit score with its wholly-owned subsidiaries, so that they, too, can use it to recommend financial products and services that may be of interest to me and that fit my credit score.';
/**
 * Nothing ties this to the text above: when the wording changes, the version stays the same until
 * it is raised by hand.
 */
export const CURRENT_TU_TOS_VERSION = '1.0';
/**
 * Separate from the version of the credit terms, though both read '1.0' now. As a string it keeps
 * its '.0'.
 */
export const CURRENT_YODLEE_TOS_VERSION = '1.0';
