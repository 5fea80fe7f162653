import { execSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

/** The window that the app is tried in. */
export const PHONE = { width: 390, height: 844 };

const { CHROMIUM, PATH = '', LOCALAPPDATA, PROGRAMFILES, 'PROGRAMFILES(X86)': PROGRAMFILES_X86 } = process.env;

const inEach = (folders: (string | undefined)[], paths: string[]) =>
  folders.flatMap((folder) => (folder ? paths.map((path) => join(folder, path)) : []));

const INSTALLED = [
  ...inEach(PATH.split(delimiter), [
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
    'microsoft-edge',
  ]),
  ...['Google Chrome', 'Chromium', 'Microsoft Edge'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`),
  ...inEach(
    [LOCALAPPDATA, PROGRAMFILES, PROGRAMFILES_X86],
    ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'],
  ),
];

/** What CHROMIUM names, else this machine's Chrome, Chromium or Edge, else the one that Playwright has fetched. */
export const findBrowser = () =>
  [CHROMIUM, ...INSTALLED, chromium.executablePath()].find((path) => path && existsSync(path));

/** Gets a browser if the machine has none. */
export const provideBrowser = () => {
  if (findBrowser()) return;
  const isRootOnDebian = process.getuid?.() === 0 && existsSync('/etc/debian_version');
  const command = isRootOnDebian
    ? 'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium'
    : 'npx playwright-core install chromium';
  console.log(`The journeys need Chrome, Chromium or Edge, and there is none here. Getting one: ${command}`);
  execSync(command, { stdio: 'inherit' });
};
