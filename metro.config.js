const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const THEMING_LIBRARY = join('node_modules', '@shopify', 'restyle');
const RENDERER_FOR_THEMING = join(__dirname, 'vantu-ui/src/theme/rendererForTheming.web.ts');

// The theming library asks for the browser's renderer as a whole, and with it for every list and
// animation there is. It uses four names of it.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-web/dist/index' && context.originModulePath.includes(THEMING_LIBRARY)
    ? { type: 'sourceFile', filePath: RENDERER_FOR_THEMING }
    : context.resolveRequest(context, name, platform);

module.exports = config;
