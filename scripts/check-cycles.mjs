// Refuses import cycles: a module that is met half-loaded is the easiest way to break the start of the app.
import madge from 'madge';

const parser = { skipTypeImports: true, skipAsyncImports: true };
const tree = await madge(['index.ts', 'App', 'packages', 'shell', 'sandbox'], {
  baseDir: '.',
  tsConfig: 'tsconfig.json',
  fileExtensions: ['ts', 'tsx'],
  excludeRegExp: [/node_modules/, /\.test\.tsx?$/],
  detectiveOptions: { ts: parser, tsx: parser },
});

const cycles = tree.circular();
for (const cycle of cycles) console.error(`Import cycle: ${[...cycle, cycle[0]].join(' -> ')}`);
if (cycles.length) process.exit(1);
console.log(`No import cycles in ${Object.keys(tree.obj()).length} modules.`);
