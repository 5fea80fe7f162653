// Translates the app for Jest, a share on each core. Jest's workers would all begin with the same files, each for itself.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { createScriptTransformer } from '@jest/transform';
import { readConfig } from 'jest-config';

/** As Jest loads a module: translated otherwise, it would not find it again. */
const OPTIONS = {
  isInternalModule: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
  coverageProvider: 'babel',
  collectCoverage: false,
  collectCoverageFrom: [],
};

const { projectConfig } = await readConfig({ _: [], $0: '' }, process.cwd());
const transformer = await createScriptTransformer(projectConfig);
const translate = (name) => transformer.transform(name, OPTIONS, readFileSync(name, 'utf8'));

const translateShare = (share, shares) => {
  const files = projectConfig.roots
    .flatMap((root) => readdirSync(root, { recursive: true }).map((name) => join(root, name)))
    .filter((name) => /(?<!\.web|\.android|\.d)\.tsx?$/.test(name) && !name.includes('node_modules'))
    .filter((_, index) => index % shares === share);
  for (const name of files) translate(name);
};

const require = createRequire(import.meta.url);

/** A small test of the whole app loads just those libraries that tests need. Whether it passes doesn't matter. */
const translateLibraries = async () => {
  const start = Date.now();
  const { sourceMapPath } = translate(require.resolve('react-native'));
  const areThere = statSync(sourceMapPath).mtimeMs < start;
  const args = ['--silent', 'App/features/articles/screens'];
  if (!areThere) await once(fork(require.resolve('jest/bin/jest'), args, { stdio: 'ignore' }), 'exit');
};

const [share, shares] = process.argv.slice(2).map(Number);
const cores = availableParallelism();
if (shares) translateShare(share, shares);
else {
  const children = Array.from({ length: cores }, (_, next) => fork(import.meta.filename, [next, cores]));
  await Promise.all(children.map((child) => once(child, 'exit')));
  await translateLibraries();
}
