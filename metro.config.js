const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Loads each file when it is first used: the start needn't wait for the code of all screens.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Leaves out zod's error texts in all languages: 284 KB that no screen shows.
config.resolver.resolveRequest = (context, name, platform) =>
  /[/\\]zod[/\\]/.test(context.originModulePath) && name.endsWith('locales/index.js')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
