import { decodeHTML } from 'entities/lib/decode.js';

/** "AT&amp;T" becomes "AT&T". */
export const transformHtmlEntities = <Text extends string | null | undefined>(text: Text): Text =>
  (text ? decodeHTML(text) : text) as Text;
