// Builds the app for the phones that are named: bytecode for the native shell in dist/, and the script that it was made
// from in dist/played/, where the played phones take it. With --played only that. DIST names another folder than dist.
import { execFile } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { parseArgs, promisify } from 'node:util';
import { buildHermesBundleAsync } from '@expo/metro-config/build/serializer/exportHermes.js';

const { DIST = 'dist' } = process.env;

const {
  values: { played: isOnlyPlayed },
  positionals: systems,
} = parseArgs({ options: { played: { type: 'boolean' } }, allowPositionals: true });

const run = (...args) =>
  promisify(execFile)(process.execPath, args, { env: { ...process.env, EXPO_NO_TELEMETRY: '1' } });
const EXPORT = ['node_modules/expo/bin/cli', 'export', '--no-bytecode', '--no-minify'];

const build = async (system) => {
  const folder = `${DIST}/${system}`;
  await run(...EXPORT, '--platform', system, '--output-dir', folder);

  const scripts = `${folder}/_expo/static/js/${system}`;
  const filename = readdirSync(scripts).find((name) => name.endsWith('.js'));
  const played = `${DIST}/played/${system}.js`;
  mkdirSync(`${DIST}/played`, { recursive: true });
  if (isOnlyPlayed) {
    renameSync(`${scripts}/${filename}`, played);
    return console.log(`The app is built in ${played}`);
  }

  const code = readFileSync(`${scripts}/${filename}`, 'utf8');
  const { hbc } = await buildHermesBundleAsync({ projectRoot: process.cwd(), code, minify: true, filename });
  const bytecode = filename.replace(/js$/, 'hbc');
  writeFileSync(`${scripts}/${bytecode}`, hbc);
  const metadata = readFileSync(`${folder}/metadata.json`, 'utf8');
  writeFileSync(`${folder}/metadata.json`, metadata.replace(filename, bytecode));

  renameSync(`${scripts}/${filename}`, played);
  console.log(`The app is built in ${folder}`);
};

if (systems.length === 1) await build(systems[0]);
else {
  // A process compiles for one phone at a time.
  const flags = isOnlyPlayed ? ['--played'] : [];
  const builds = await Promise.all(systems.map((system) => run(import.meta.filename, system, ...flags)));
  for (const { stdout } of builds) process.stdout.write(stdout);
}
