// Each file and folder that the README names must be there: from the root, or below `App/` or `packages/`. Its map names
// every folder of `App/`.
import { existsSync, readdirSync, readFileSync } from 'node:fs';

const text = readFileSync('README.md', 'utf8');
const map = /^## Where things are\n+```\n(.*?)^```/ms.exec(text)?.[1] ?? '';
const inTheMap = map.split('\n').flatMap((line) => /^\S+/.exec(line) ?? []);
const inTheText = [...text.matchAll(/`(\w[\w.-]*(?:\/[\w.-]*)+)`/g)].map(([, path]) => path);

const isThere = (path) =>
  // A build makes this one.
  path === 'dist/' ||
  ['', 'App/', 'packages/'].some((start) => ['', '.ts', '.tsx'].some((end) => existsSync(start + path + end)));

const problems = [
  ...[...inTheMap, ...inTheText].filter((path) => !isThere(path)).map((path) => `The README names ${path}: it's gone`),
  ...readdirSync('App')
    .filter((name) => !map.includes(`App/${name}`))
    .map((name) => `The README's map lacks App/${name}`),
];
for (const problem of problems) console.error(problem);
if (problems.length) process.exit(1);
