/*
 * Draws the pictures of offers as SVG text: the face of a credit card, or a bank's mark with its
 * name. Both functions take a title and a hue, look the title up in the catalog by its slug to get
 * the properly written name back, and draw the title itself when nothing matches. The catalog also
 * chooses a known card's colours, while a wordmark takes its colour from the hue.
 */
import { slugOf } from '../addresses';
import { creditCards } from './creditCards';
import { institutions } from './institutions';

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" font-family="Inter, Helvetica, Arial, sans-serif">${shapes}</svg>`;

/**
 * Names go between tags, where a bare & or < would break the XML: Summit & Vale becomes Summit
 * &#38; Vale. Quotes are left alone, so the result isn't meant for attributes.
 */
const toXml = (text: string) => text.replace(/[&<]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** The slug has lost the name's punctuation. */
const findByTitle = <Named extends { name: string }>(list: readonly Named[], title: string) =>
  list.find(({ name }) => slugOf(name) === slugOf(title));

/** Drawn in white over the colours of a card. */
const PATTERNS = [
  '<path opacity=".1" d="M0 150c70-50 130 30 200-10s90-50 120-45v107H0z"/><path opacity=".1" d="M0 180c90-40 140 20 210-15s80-30 110-25v62H0z"/>',
  '<circle opacity=".08" cx="290" cy="20" r="130"/><circle opacity=".08" cx="290" cy="20" r="90"/><circle opacity=".1" cx="290" cy="20" r="50"/>',
  '<path opacity=".1" d="M90 202l110-130 50 60 30-35 40 45v60z"/><path opacity=".1" d="M170 202l90-85 60 55v30z"/>',
  '<path opacity=".08" d="M190 0h60L140 202H80z"/><path opacity=".12" d="M265 0h55v20L221 202h-66z"/>',
];

/** From, to. */
const CARD_COLORS = [
  ['#0b3d6b', '#1c7fc4'],
  ['#0c4a3c', '#2b9c78'],
  ['#16181d', '#4b505c'],
  ['#5c1433', '#c2415d'],
  ['#2a2170', '#6f5bd6'],
  ['#7a3410', '#d9822f'],
  ['#07444f', '#1aa0ad'],
];

/**
 * drawCard puts this into a group filled with white, so the paths that are mere lines need their
 * own fill="none".
 */
const CHIP = `<rect x="24" y="76" width="44" height="33" rx="6" fill="#e9cf8a"/>
<path fill="none" stroke="#a98a3d" d="M24 87h14v11H24M68 87H54v11h14M46 76v33M38 92.5h16"/>
<path fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="2" stroke-linecap="round" d="M81 87a9 9 0 0 1 0 11M86 84a15 15 0 0 1 0 17M91 81a21 21 0 0 1 0 23"/>`;

export const drawCard = (title: string, hue: number) => {
  // For an unknown title the hue stands in for legacyId, so it must be a whole number from 0 up to
  // pick an entry of the lists.
  const { name = title, issuer = '', legacyId = hue } = findByTitle(creditCards, title) ?? {};
  // Seven colour pairs and four patterns share no divisor, so a look repeats only after 28
  // numbers. Number 9 gets the third pair (9 % 7 = 2) and the second pattern (9 % 4 = 1).
  const [from, to] = CARD_COLORS[legacyId % CARD_COLORS.length];
  return svg(
    320,
    202,
    `<linearGradient id="face" x1="0" y1="1" x2="1" y2="0"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<clipPath id="edge"><rect width="320" height="202" rx="14"/></clipPath>
<g clip-path="url(#edge)" fill="#fff"><rect width="320" height="202" fill="url(#face)"/>${PATTERNS[legacyId % PATTERNS.length]}
<text x="24" y="38" font-size="11" font-weight="600" letter-spacing="2" opacity=".9">${toXml(issuer.toUpperCase())}</text>${CHIP}
<text x="24" y="176" font-size="17" font-weight="600">${toXml(name)}</text>
<path opacity=".85" d="M286 156l11 14-11 14-11-14z"/></g>`,
  );
};

/** A bank's mark with its name in two lines, as its offers show it. */
export const drawWordmark = (title: string, hue: number) => {
  const [first, ...rest] = (findByTitle(institutions, title)?.name ?? title).split(' ');
  const color = `hsl(${hue},50%,32%)`;
  // An estimate from the number of letters, since text can't be measured here; the names start 76
  // from the left. Union & Main needs 76 + max(5 * 17.5, 6 * 12.5) = 163.5, so it is moved 48.25
  // to the right to stand in the middle of 260. Copperfield Bank needs 268.5, which widens the
  // picture instead.
  const width = 76 + Math.max(first.length * 17.5, rest.join(' ').length * 12.5);
  return svg(
    Math.max(width, 260),
    80,
    `<g transform="translate(${Math.max(0, (260 - width) / 2)})"><rect y="8" width="64" height="64" rx="14" fill="hsl(${hue},50%,40%)"/>
<text x="32" y="52" text-anchor="middle" font-size="34" font-weight="600" fill="#fff">${first[0]}</text>
<text x="76" y="41" font-size="30" font-weight="700" fill="${color}">${toXml(first)}</text>
<text x="77" y="63" font-size="15" font-weight="500" letter-spacing="1.5" fill="${color}">${toXml(rest.join(' ').toUpperCase())}</text></g>`,
  );
};
