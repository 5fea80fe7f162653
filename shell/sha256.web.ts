import { v5 as uuid } from 'uuid';

export const sha256 = async (text: string) => {
  // Browsers hash only for pages from https or localhost. On others something else stands for the text.
  if (!crypto.subtle) return uuid(text, uuid.URL);
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
};
