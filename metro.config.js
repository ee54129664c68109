const { createHash } = require('node:crypto');
const { dirname, join, relative } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { requireSettings } = require('./scripts/support/requireSettings.ts');

const config = getDefaultConfig(__dirname);

const THEMING_LIBRARY = join('node_modules', '@shopify', 'restyle');
const RENDERER_FOR_THEMING = join(__dirname, 'vantu-ui/src/theme/rendererForTheming.web.ts');
const RANDOMNESS = join(__dirname, 'node_modules/@noble/hashes/crypto.js');

const BROWSER_ANIMATIONS = join('react-native-web', 'dist', 'vendor', 'react-native', 'Animated');
const ANIMATED_LISTS = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];

config.resolver.resolveRequest = (context, name, platform) => {
  // The theming library asks for the browser's renderer as a whole, and with it for every list and
  // animation there is. It uses four names of it.
  if (name === 'react-native-web/dist/index' && context.originModulePath.includes(THEMING_LIBRARY))
    return { type: 'sourceFile', filePath: RENDERER_FOR_THEMING };
  // `Animated.FlatList` and `Animated.SectionList` would bring all scrolling lists to the first screen
  // in a browser. Nobody uses them: lists are animated by the other animation library.
  if (ANIMATED_LISTS.includes(name) && context.originModulePath.includes(BROWSER_ANIMATIONS))
    return { type: 'empty' };
  // Its package names this file in two ways that contradict each other, which warns at each start.
  if (name === '@noble/hashes/crypto') return { type: 'sourceFile', filePath: RANDOMNESS };
  // The card vault's client brings along what browsers lacked years ago, four fifths of its code.
  if (name.startsWith('core-js/')) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = (entries, options, ...rest) => {
  if (!options.dev) requireSettings(options.platform);
  return getTransformOptions(entries, options, ...rest);
};

// The app's code runs in pieces, between which the customer is served.
config.serializer.polyfillModuleNames = [join(__dirname, 'src/platform/runCodeInPieces.ts')];
config.serializer.getRunModuleStatement = (id) => `(globalThis.__start ?? __r)(${id});`;

const digestOf = (text, limit) => createHash('md5').update(text).digest().readUInt32BE() % limit;
/** A library, or one of our floors. */
const partOf = (name) => name.split('/', name.startsWith('node_modules/@') ? 3 : 2).join('/');

// A module's number comes from its path, so that it stays while others come and go: a release has customers load anew only
// what it has changed. Numbers also order the code, which packs best where a library's or a folder's stands side by side.
config.serializer.createModuleIdFactory = () => {
  const numbers = new Map();
  const taken = new Set();
  return (path) => {
    if (!numbers.has(path)) {
      const name = relative(__dirname, path);
      let number =
        digestOf(partOf(name), 100) * 100_000 +
        digestOf(dirname(name), 1000) * 100 +
        digestOf(name, 100);
      while (taken.has(number)) number += 1;
      taken.add(number);
      numbers.set(path, number);
    }
    return numbers.get(path);
  };
};

module.exports = config;
