const digitsIn = (text: string) => text.replace(/\D/g, '');

/** Area, exchange and line of a US number, as far as they are typed. */
const groupDigits = (digits: string) => [digits.slice(0, 3), digits.slice(3, 6), digits.slice(6, 10)] as const;

export const parsePhoneNumber = (text?: string | null) => (text == null ? null : digitsIn(text));

/** Undoes `formatE164PhoneNumber`. */
export const parsePhoneNumberWithoutCountryCode = (text?: string | null) =>
  text == null ? null : digitsIn(text.slice(1));

/** As services want it: "15551234567", without a plus sign. */
export const formatE164PhoneNumber = (digits: string) => `1${digits}`;

/** "(555) - 123 - 4567", as far as it is typed. */
export const formatPhoneNumber = (text: string) => {
  const [area, exchange, line] = groupDigits(digitsIn(text));
  return [`(${area}${exchange && ')'}`, exchange, line].filter(Boolean).join(' - ');
};

/** "+1 (555) 123 - 4567", as far as it is typed. */
export const formatPhoneNumberWithCountryCode = (text: string) => {
  const withCountry = text.startsWith('+1') ? text : `+1${text}`;
  const [area, exchange, line] = groupDigits(digitsIn(withCountry).slice(1));
  return area && `+1 (${area}${exchange && `) ${exchange}`}${line && ` - ${line}`}`;
};

/** "(555) 123-4567", as far as it is typed. */
export const formatPhoneNumberV2 = <Text extends string | null | undefined>(text: Text) => {
  if (!text) return text;
  const [area, exchange, line] = groupDigits(digitsIn(text));
  return `(${area}${exchange && `) ${exchange}`}${line && `-${line}`}`;
};
