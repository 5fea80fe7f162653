import { isSecretKey } from '@/boot/logging';

const COLORS = { ALMOST_BLACK: '#313A42', BLUE: '#1B00D1', DARK_GREY: '#64666A', RED: '#C41A17' } as const;

export const KEY_COLOR = COLORS.ALMOST_BLACK;

/** Stands for every secret, however long. */
export const MASK = '••••••';

/** In the query of a link, say. */
const TOKEN = /[?&#][^=&#]*(token|password)=/i;

type Description =
  /** Has entries, so it can be opened. */
  | { kind: 'branch'; entries: [key: string, value: unknown][] }
  | { kind: 'leaf' | 'empty' | 'secret'; text: string; color: string };

/** How the developer screens show a value that stands under this name. */
export const describeValue = (key: string, value: unknown): Description => {
  const isSecret = isSecretKey(key) || (typeof value === 'string' && TOKEN.test(value));
  if (isSecret) return { kind: 'secret', text: MASK, color: COLORS.ALMOST_BLACK };
  switch (typeof value) {
    case 'string':
      return { kind: value ? 'leaf' : 'empty', text: `"${value}"`, color: COLORS.RED };
    case 'number':
    case 'boolean':
      return { kind: 'leaf', text: String(value), color: COLORS.BLUE };
    case 'object':
    case 'function': {
      if (value === null) break;
      const entries = Object.entries(value);
      if (entries.length > 0) return { kind: 'branch', entries };
      return { kind: 'empty', text: Array.isArray(value) ? '[]' : '{}', color: COLORS.ALMOST_BLACK };
    }
    case 'undefined':
      break;
    default:
      return { kind: 'leaf', text: String(value), color: COLORS.ALMOST_BLACK };
  }
  return { kind: 'empty', text: String(value), color: COLORS.DARK_GREY };
};
