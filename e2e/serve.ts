import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';
import { createSandbox } from '../sandbox/server';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** The first that the browser takes. */
const PACKERS = {
  br: (content: Buffer) => brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip: (content: Buffer) => gzipSync(content, { level: 9 }),
};

/** The build names these after their content, so they never change. */
const HASHED = /[.-][0-9a-f]{32}\.\w+$/;

/** Serves the built app and the sandbox from one address. Packing, for who counts bytes, keeps Node busy for seconds. */
export const serve = async (folder: string, { isPacked = false } = {}) => {
  if (!existsSync(join(folder, 'index.html'))) throw new Error(`Nothing is built in ${folder}: npm run build:web`);
  const sandbox = createSandbox();
  const packed = new Map<string, Buffer>();
  const readPacked = (file: string, encoding: keyof typeof PACKERS) => {
    const key = `${encoding} ${file}`;
    if (!packed.has(key)) packed.set(key, PACKERS[encoding](readFileSync(file)));
    return packed.get(key);
  };
  const server = createServer((request, response) =>
    sandbox(request, response, () => {
      const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname));
      const asked = join(folder, path);
      const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, 'index.html');
      response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream');
      response.setHeader('cache-control', HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache');
      response.setHeader('vary', 'accept-encoding');
      const accepted = String(request.headers['accept-encoding']);
      const encoding = isPacked && (['br', 'gzip'] as const).find((name) => accepted.includes(name));
      if (!encoding) return void response.end(readFileSync(file));
      response.setHeader('content-encoding', encoding);
      response.end(readPacked(file, encoding));
    }),
  );
  // On a busy machine a connection would be closed while its next request is on the way.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const bound = server.address();
  return { address: `http://localhost:${typeof bound === 'object' && bound?.port}`, server };
};
