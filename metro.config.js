const { getDefaultConfig } = require('expo/metro-config');
const { register } = require('tsx/cjs/api');

const config = getDefaultConfig(__dirname);

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'graphql' ? `${__dirname}/App/graphql/language` : name, platform);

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

// A module runs when it is first used, so the start pays only for what the first screen needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
