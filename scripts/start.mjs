// Serves the app and its sandbox from one address, and says so once the first page opens at once.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createServer } from 'node:net';

const fail = (message) => {
  console.error(`\n${message}\n`);
  process.exit(1);
};

/**
 * An empty PORT counts as unset, because `||` passes over the empty string. Text that is no number
 * becomes NaN and is turned down below, as is 0.
 */
const port = Number(process.env.PORT || 8081);
if (!(Number.isInteger(port) && port > 0 && port < 65_536)) {
  fail(`PORT is a number up to 65535, not "${process.env.PORT}": PORT=8082 npm start`);
}
const address = `http://localhost:${port}`;

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  fail(`Quillhaven needs Node 20.19 or newer; this is ${process.versions.node}.`);
}
if (!existsSync('node_modules/expo')) fail('Run "npm install" first.');

/**
 * Listening for a moment is the test. The answer is true only after the probe has closed, or Expo
 * would find the port still taken.
 */
const isFree = await new Promise((resolve) => {
  const probe = createServer()
    .once('error', () => resolve(false))
    .once('listening', () => probe.close(() => resolve(true)))
    .listen(port);
});
if (!isFree) fail(`Port ${port} is in use. Choose another one: PORT=8082 npm start`);

const server = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port)], {
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
// A server that a signal ended has no code, which counts as 1.
server.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));

let isReady = false;
// Output before the first page is ready is read and dropped. Without a reader the pipe could fill
// up and hold the server back.
server.stdout.on('data', (text) => {
  if (isReady) process.stdout.write(text);
});

const read = async (path) => {
  const response = await fetch(address + path);
  const body = await response.text();
  if (!response.ok) fail(`The app could not be built:\n${body.slice(0, 4000)}`);
  return body;
};

/**
 * Asks every 250 ms. Any reply ends the wait, even an error; `read` judges the status afterwards.
 */
const waitForServer = async () => {
  while (
    !(await fetch(address).then(
      () => true,
      () => false,
    ))
  )
    await new Promise((wake) => setTimeout(wake, 250));
};

console.log('Building the app...');
await waitForServer();
/**
 * In the page's HTML each `&` of the script's address is written `&amp;`, which a request must not
 * carry.
 */
const script = /src="([^"]+\.bundle[^"]+)"/.exec(await read('/'))?.[1]?.replaceAll('&amp;', '&');
if (script) {
  await read(script);
  // All screens but the first come in a script of their own: the first tap shouldn't wait for it to be built.
  await read(`${script.replace('/index.ts.', '/App/features/onboarding/screens.')}&modulesOnly=true&runModule=false`);
}
isReady = true;
console.log(`\nQuillhaven runs at ${address}\n`);
