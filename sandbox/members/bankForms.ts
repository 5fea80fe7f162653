import type { Institution } from '../catalog/institutions';

/** The forms that banks of the first aggregator have the app draw. */

/** How long a bank takes to answer one. The member waits for it, so a new connection is read by then. */
export const ANSWER_MS = 3000;

const row = (id: string, label: string, field: object, fieldRowChoice?: string) => ({
  id: `${id}-row`,
  label,
  form: '0001',
  fieldRowChoice,
  field: [{ id, name: id.toUpperCase(), type: 'text', value: '', isOptional: false, valueEditable: true, ...field }],
});

const options = (...texts: string[]) => ({
  type: 'option',
  option: texts.map((displayText, index) => ({ displayText, optionValue: String(index + 1) })),
});

const PICTURE_CODE = [
  '                 ',
  ' # # ### ### ### ',
  ' # #   #   # # # ',
  ' ###  #  ### ### ',
  '   #  #  #     # ',
  '   #  #  ### ### ',
  '                 ',
];

/** As a BMP of four bytes a point, which is how the aggregator sends pictures. */
const drawPictureCode = (scale = 6) => {
  const [width, height] = [PICTURE_CODE[0].length * scale, PICTURE_CODE.length * scale];
  const start = 54;
  const file = Buffer.alloc(start + 4 * width * height);
  file.write('BM');
  const header = { 2: file.length, 10: start, 14: 40, 18: width, 22: -height, 26: 1 + (32 << 16) };
  for (const [at, value] of Object.entries(header)) file.writeInt32LE(value, Number(at));
  for (let point = 0; point < width * height; point += 1) {
    const isInk = PICTURE_CODE[Math.floor(point / width / scale)][Math.floor((point % width) / scale)] === '#';
    file.writeUInt32LE(isInk ? 0xff02427e : 0xffeef7ff, start + 4 * point);
  }
  return file.toString('base64');
};

const PASSWORD = row('password', 'Password', { type: 'password' });

export const loginFormOf = ({ name }: Institution) => ({
  id: 1,
  formType: 'login',
  row:
    name === 'Union & Main'
      ? [
          row('login', 'User ID', { isOptional: true }, '0001 Choice'),
          row('card', 'Card number', { isOptional: true, maxLength: 16 }, '0001 Choice'),
          PASSWORD,
          row('kind', 'Kind of account', options('Personal', 'Business')),
          row('picture', 'Picture code', { image: drawPictureCode() }),
        ]
      : [row('login', 'User ID', {}), PASSWORD],
});

/** What some banks ask after the login. */
export const QUESTIONS = {
  code: { id: 2, formType: 'token', row: [row('token', 'Code from your text message', {})] },
  town: { id: 3, formType: 'questionAndAnswer', row: [row('town', 'In which town were you born?', {})] },
};
