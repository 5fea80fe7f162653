import { DesignTokens } from '@/theme/designTokens';
import { picture, strokes } from './picture';
import { QUILL } from './quill';

const { colors } = DesignTokens;
const { white, yellow } = colors;
const blueDark = colors['blue-dark'];
const blueLight = colors['blue-light'];
const blueLighter = colors['blue-lighter'];

const DISC = `<circle cx="80" cy="80" r="78" fill="${colors['blue-lightest']}"/>`;

/** A page that the quill is still drawing. */
export const draft = picture(
  160,
  160,
  `${DISC}<rect x="38" y="24" width="84" height="112" rx="10" fill="${white}"/>
  <rect x="50" y="37" width="60" height="27" rx="4" fill="none" stroke="${blueLight}" stroke-width="2.5" stroke-linecap="round" stroke-dasharray="1 6"/>
  <rect x="50" y="77" width="60" height="7" rx="3.5" fill="${blueLighter}"/><rect x="50" y="91" width="40" height="7" rx="3.5" fill="${blueLighter}"/>
  ${strokes('M50 117c6-7 11 5 17-1', colors['green-light'], 3.5)}<g transform="translate(66 59) scale(0.8)">${QUILL}</g>`,
);

/** A cloud that nothing comes from. */
export const cloudTrouble = picture(
  160,
  160,
  `${DISC}<path fill="${white}" stroke="${blueDark}" stroke-width="7" stroke-linejoin="round" d="M52 108a22 22 0 0 1-2-44 32 32 0 0 1 61-5 25 25 0 0 1-1 49z"/>
  ${strokes('M64 84h.1M96 84h.1', blueDark, 7)}${strokes('M72 97c4-4 12-4 16 0', blueDark, 4)}
  <circle cx="116" cy="110" r="16" fill="${yellow}"/>${strokes('M116 102v8M116 117h.1', blueDark, 4)}`,
);
