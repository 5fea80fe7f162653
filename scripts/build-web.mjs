// Builds the app for a browser. The page loads only what the first screen needs: see shell/loadSharedScriptLate.ts.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';

const FOLDER = process.env.DIST ?? 'dist/web';
const SHARED_SCRIPT = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/;

const command = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', FOLDER];
execFileSync(process.execPath, command, {
  env: { ...process.env, EXPO_NO_TELEMETRY: '1' },
  stdio: ['ignore', 'ignore', 'inherit'],
});

const page = readFileSync(`${FOLDER}/index.html`, 'utf8');
if (!SHARED_SCRIPT.test(page)) throw new Error('Expo no longer names the shared script as it did');
writeFileSync(`${FOLDER}/index.html`, page.replace(SHARED_SCRIPT, '<meta name="shared-script" content="$1" />'));
console.log(`The app is built in ${FOLDER}`);
