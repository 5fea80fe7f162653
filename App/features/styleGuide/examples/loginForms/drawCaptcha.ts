const WIDTH = 214;
const HEIGHT = 78;
const HEADER_SIZE = 54;
const BYTES_PER_PIXEL = 3;
/** A row takes a multiple of four bytes. */
const ROW_SIZE = 4 * Math.ceil((WIDTH * BYTES_PER_PIXEL) / 4);

const WORD = [
  '.###. ##### #...# .###. #...#',
  '#...# ....# #..#. #...# #...#',
  '#...# ...#. #.#.. ....# #...#',
  '#...# ..#.. ##... ...#. #####',
  '#.#.# .#... #.#.. ..#.. #...#',
  '#..#. .#... #..#. .#... #...#',
  '.##.# .#... #...# ##### #...#',
];
const SCALE = 7;

const isInk = (x: number, y: number) => {
  const wave = 6 * Math.sin(x / 25);
  return WORD[Math.floor((y - 14 - wave) / SCALE)]?.[Math.floor((x - 5) / SCALE)] === '#';
};

/** A wavy word as a bitmap file, in signed bytes as the aggregator sends it. */
export const drawCaptcha = (): number[] => {
  const file = new DataView(new ArrayBuffer(HEADER_SIZE + ROW_SIZE * HEIGHT));
  file.setUint16(0, 0x424d); // "BM"
  file.setUint32(2, file.byteLength, true);
  file.setUint32(10, HEADER_SIZE, true);
  file.setUint32(14, 40, true); // the size of what follows up to the pixels
  file.setInt32(18, WIDTH, true);
  file.setInt32(22, HEIGHT, true);
  file.setUint16(26, 1, true); // planes
  file.setUint16(28, 8 * BYTES_PER_PIXEL, true);
  file.setUint32(34, ROW_SIZE * HEIGHT, true);

  for (let y = 0; y < HEIGHT; y++) {
    // The last row comes first.
    const row = HEADER_SIZE + (HEIGHT - 1 - y) * ROW_SIZE;
    for (let x = 0; x < WIDTH; x++) {
      const [blue, green, red] = isInk(x, y) ? [120, 70, 30] : [245, 238, (x * y) % 7 ? 230 : 190];
      const pixel = row + x * BYTES_PER_PIXEL;
      file.setUint8(pixel, blue);
      file.setUint8(pixel + 1, green);
      file.setUint8(pixel + 2, red);
    }
  }
  return [...new Int8Array(file.buffer)];
};
