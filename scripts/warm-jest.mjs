// Translates the app for Jest, a share on each core. Jest's workers would all begin with the same files, each for itself.
import { fork } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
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

const translate = async (share, shares) => {
  const { projectConfig } = await readConfig({ _: [], $0: '' }, process.cwd());
  const transformer = await createScriptTransformer(projectConfig);
  const files = projectConfig.roots
    .flatMap((root) => readdirSync(root, { recursive: true }).map((name) => join(root, name)))
    .filter((name) => /(?<!\.web|\.android|\.d)\.tsx?$/.test(name) && !name.includes('node_modules'))
    .filter((_, index) => index % shares === share);
  for (const name of files) transformer.transform(name, OPTIONS, readFileSync(name, 'utf8'));
};

const [share, shares] = process.argv.slice(2).map(Number);
const cores = availableParallelism();
if (shares) await translate(share, shares);
else for (let next = 0; next < cores; next += 1) fork(import.meta.filename, [next, cores]);
