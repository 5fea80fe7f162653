const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { register } = require('tsx/cjs/api');

const config = getDefaultConfig(__dirname);

/** Whoever asks for one of these libraries gets the parts that the app uses. */
const SLIM = {
  graphql: 'App/graphql/language',
  rxjs: 'App/assembly/store/epics/rxjs',
  'rxjs/operators': 'App/assembly/store/epics/rxjs',
};

// Each has to load the compiler first: more of them are hardly quicker, and leave less of the machine to others.
config.maxWorkers = Math.min(config.maxWorkers, 3);
config.resolver.assetExts.push('woff2');
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, Object.hasOwn(SLIM, name) ? `${__dirname}/${SLIM[name]}` : name, platform);

// The sandbox answers on the address that serves the app, so that cookies work as with one host.
config.server = {
  ...config.server,
  enhanceMiddleware: (serveApp) => {
    const unregister = register();
    const { createSandbox } = require('./sandbox/server.ts');
    unregister();
    const sandbox = createSandbox();
    return (request, response, next) => sandbox(request, response, () => serveApp(request, response, next));
  },
};

// A module runs when it is first used, so the start pays only for what the first screen needs. Modules that work with
// every action get their imports at once: they would look them up again each time.
const BUSY = [
  'App/assembly/store',
  'App/store',
  'App/fsm/selectors',
  'App/analytics/legacy',
  'App/features/session',
  'packages/auth-tools',
];
/** In these folders, what only makes requests or hands on what others export. */
const NOT_BUSY = /\/(actions\/(?!index|plain)|financialData\/|transUnion\/|(legacy|middlewares)\/index)/;
const listFiles = (folder) =>
  readdirSync(join(__dirname, folder), { recursive: true }).map((name) => join(folder, name));
const files = BUSY.flatMap(listFiles).filter((path) => !NOT_BUSY.test(path.replaceAll('\\', '/')));
const blockList = Object.fromEntries(files.map((path) => [join(__dirname, path), true]));
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: { blockList } } });

module.exports = config;
