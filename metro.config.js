const { getDefaultConfig } = require('expo/metro-config');
const { buildPages } = require('./tools/build-pages');
const { checkBuildSettings } = require('./tools/build-settings');

// Every bundle holds them, and must not hold those of an earlier state of the source.
buildPages();

// On phones the framework would put a `fetch` of its own in place of React Native's: one that sends no
// files, and whose connections aren't held to our hosts' known keys.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// Transformed files keep the settings' values inside, so other settings need another cache.
config.cacheVersion = checkBuildSettings();

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/** What emulators and phones call this machine, too. */
const OWN_HOST = /^(localhost|\d+(\.\d+){3}|\[[\da-f:.]+\])(:\d+)?$/i;

// A foreign web page can have its own name lead to this machine, and would then read the source.
config.server.enhanceMiddleware = (serve) => (request, response, next) => {
  if (!OWN_HOST.test(request.headers.host)) return response.writeHead(403).end();
  return serve(request, response, next);
};

module.exports = config;
