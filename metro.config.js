const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, so that the start waits for no screen's code.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Every use of zod would bring its error texts in all languages along, 284 KB that nobody reads.
config.resolver.resolveRequest = (context, name, platform) =>
  /[/\\]zod[/\\]/.test(context.originModulePath) && name.endsWith('locales/index.js')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
