// Keeps the shape of the code: no import cycles, no imports from a higher layer or from inside another feature, and a
// start that holds only what the first screen needs. Types may point anywhere; so may `import()`, but for the features' rule.
import madge from 'madge';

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

const readImports = (skipAsyncImports) => {
  const parser = { skipTypeImports: true, skipAsyncImports };
  return madge(['index.ts', 'App', 'packages', 'shell', 'sandbox'], {
    baseDir: '.',
    tsConfig: 'tsconfig.json',
    fileExtensions: ['ts', 'tsx'],
    excludeRegExp: [/node_modules/, /\.test\.tsx?$/],
    detectiveOptions: { ts: parser, tsx: parser },
  });
};

const edgesOf = (tree) => Object.entries(tree.obj()).flatMap(([from, targets]) => targets.map((to) => [from, to]));

const FOLDERS = Object.entries(LAYERS)
  .flatMap(([name, folders], depth) => folders.map((folder) => ({ name, depth, folder })))
  .sort((a, b) => b.folder.length - a.folder.length);
const layerOf = (file) => FOLDERS.find(({ folder }) => file === folder || file.startsWith(`${folder}/`));
const featureOf = (file) => /^App\/features\/(\w+)\//.exec(file)?.[1];

const [direct, all] = await Promise.all([readImports(true), readImports(false)]);
const problems = direct.circular().map((cycle) => `Cycle: ${[...cycle, cycle[0]].join(' -> ')}`);

for (const [from, to] of edgesOf(direct)) {
  const [own, other] = [layerOf(from), layerOf(to)];
  if (own && other?.depth < own.depth) problems.push(`Upward, from ${own.name} to ${other.name}: ${from} -> ${to}`);
  if (own && !other && !from.startsWith('App/testing/')) problems.push(`The app knows no sandbox: ${from} -> ${to}`);
}

for (const [from, to] of edgesOf(all)) {
  const isFree = layerOf(from)?.name === 'assembly' || [featureOf(to), MAY_REACH_ANYWHERE].includes(featureOf(from));
  if (featureOf(to) && !isFree && !ENTRIES.test(to)) problems.push(`Into another feature: ${from} -> ${to}`);
}

const importerOf = new Map([['index.ts']]);
for (const [file, importer] of importerOf) {
  if (featureOf(file) && !AT_THE_START.test(file)) problems.push(`In the start's script: ${importer} -> ${file}`);
  else for (const next of direct.obj()[file] ?? []) if (!importerOf.has(next)) importerOf.set(next, file);
}

for (const problem of problems) console.error(problem);
if (problems.length) process.exit(1);
console.log(`The imports of ${Object.keys(direct.obj()).length} modules are in order.`);
