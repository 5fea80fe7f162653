// Keeps the shape of the code: no import cycles, no imports from a higher layer or from inside another feature, and a
// start that holds only what the first screen needs. Types may point anywhere; so may `import()`, but for the features' rule.
// `require()` would go round all this, so there is none.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { parseSync } from 'oxc-parser';
import { ResolverFactory } from 'oxc-resolver';

/** From the top down, by folder. The longest match counts. */
const LAYERS = {
  assembly: ['index.ts', 'App/assembly', 'App/testing'],
  features: ['App/features'],
  'building blocks': ['App/components', 'App/deeplinks', 'App/fsm', 'App/navigation', 'packages/feed-card-templates'],
  state: ['App/analytics', 'App/devtools', 'App/graphql', 'App/store', 'packages/net-worth-cache'],
  clients: ['App/sdk', 'packages'],
  ground: ['App', 'App/graphql/generated', 'App/graphql/wrappers'],
  phone: ['shell'],
};

/** What a feature offers to the others. The style guide shows the real thing, wherever it lives. */
const ENTRIES = /^App\/features\/\w+\/(screens\.ts$|public\/|flows\/|store\/)/;
const MAY_REACH_ANYWHERE = 'styleGuide';

/** All that the start may hold of the features. */
const AT_THE_START = /^App\/features\/(session\/|onboarding\/(flows\/|presentation\/|\w+\.tsx?$)|\w+\/store\/)/;

/** Each test's phone loads the app from the start. */
const STARTS_ANEW = 'App/testing/takePhone.ts';

/** As the rules above have them, also on Windows. */
const withSlashes = (path) => path.replaceAll('\\', '/');

const IS_OURS = /^(?!.*node_modules).*(?<!\.test|\.d)\.tsx?$/;
const listModules = (folder) =>
  readdirSync(folder, { recursive: true })
    .map((name) => withSlashes(join(folder, name)))
    .filter((path) => IS_OURS.test(path));

const resolver = new ResolverFactory({
  extensions: ['.ts', '.tsx', '.js'],
  tsconfig: { configFile: resolve('tsconfig.json') },
});

const isOfTypes = ({ entries }) => entries.length > 0 && entries.every(({ isType }) => isType);

const problems = [];

/** The modules that a file needs when it loads, and those that it loads later. */
const readImports = (file) => {
  const text = readFileSync(file, 'utf8');
  if (/\brequire\(/.test(text) && file !== STARTS_ANEW)
    problems.push(`Say import, or import(), for require(): ${file}`);
  const { staticImports, staticExports, dynamicImports } = parseSync(file, text).module;
  const exported = staticExports
    .map(({ entries }) => ({ entries, moduleRequest: entries[0]?.moduleRequest }))
    .filter(({ moduleRequest }) => moduleRequest);
  const now = [...staticImports, ...exported]
    .filter((statement) => !isOfTypes(statement))
    .map(({ moduleRequest }) => moduleRequest.value);
  const later = dynamicImports.map(({ moduleRequest }) => text.slice(moduleRequest.start + 1, moduleRequest.end - 1));
  const find = (names) =>
    [...new Set(names)]
      .map((name) => withSlashes(relative('.', resolver.sync(resolve(dirname(file)), name).path ?? '')))
      .filter((path) => IS_OURS.test(path));
  return { now: find(now), later: find(later) };
};

const files = ['index.ts', ...['App', 'packages', 'shell', 'sandbox'].flatMap(listModules)];
const imports = new Map(files.map((file) => [file, readImports(file)]));
const edges = (kind) => [...imports].flatMap(([from, found]) => found[kind].map((to) => [from, to]));

const FOLDERS = Object.entries(LAYERS)
  .flatMap(([name, folders], depth) => folders.map((folder) => ({ name, depth, folder })))
  .sort((a, b) => b.folder.length - a.folder.length);
const layerOf = (file) => FOLDERS.find(({ folder }) => file === folder || file.startsWith(`${folder}/`));
const featureOf = (file) => /^App\/features\/(\w+)\//.exec(file)?.[1];

const isDone = new Set();
const lookForCycles = (file, path) => {
  const start = path.indexOf(file);
  if (start >= 0) problems.push(`Cycle: ${[...path.slice(start), file].join(' -> ')}`);
  if (start >= 0 || isDone.has(file)) return;
  for (const next of imports.get(file)?.now ?? []) lookForCycles(next, [...path, file]);
  isDone.add(file);
};
for (const file of files) lookForCycles(file, []);

for (const [from, to] of edges('now')) {
  const [own, other] = [layerOf(from), layerOf(to)];
  if (own && other?.depth < own.depth) problems.push(`Upward, from ${own.name} to ${other.name}: ${from} -> ${to}`);
  if (own && !other && !from.startsWith('App/testing/')) problems.push(`The app knows no sandbox: ${from} -> ${to}`);
}

for (const [from, to] of [...edges('now'), ...edges('later')]) {
  const isFree = layerOf(from)?.name === 'assembly' || [featureOf(to), MAY_REACH_ANYWHERE].includes(featureOf(from));
  if (featureOf(to) && !isFree && !ENTRIES.test(to)) problems.push(`Into another feature: ${from} -> ${to}`);
}

const importerOf = new Map([['index.ts']]);
for (const [file, importer] of importerOf) {
  if (featureOf(file) && !AT_THE_START.test(file)) problems.push(`In the start's script: ${importer} -> ${file}`);
  else for (const next of imports.get(file)?.now ?? []) if (!importerOf.has(next)) importerOf.set(next, file);
}

for (const problem of problems) console.error(problem);
if (problems.length) process.exit(1);
console.log(`The imports of ${files.length} modules are in order.`);
