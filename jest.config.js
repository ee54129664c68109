// A zone away from UTC shows where a day slips.
process.env.TZ = 'America/New_York';

const aliases = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^vantu-ui/(.*)$': '<rootDir>/vantu-ui/src/$1',
};

const esmPackages = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native/.*',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@react-navigation/.*',
  '@shopify/.*',
  '@gorhom/.*',
  '@reduxjs',
  'immer',
  'redux',
  'react-redux',
  'lucide',
  '@expo-google-fonts/.*',
  'reselect',
  'hono',
  '@hono/.*',
  'jose',
  'chrome-launcher',
  '@segment/.*',
  'uuid',
  '@launchdarkly/.*',
].join('|');

module.exports = {
  // On a fresh machine a test's first import may have to translate much of React Native.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      resolver: 'react-native-reanimated/jest/resolver.js',
      setupFiles: ['react-native-gesture-handler/jestSetup.js'],
      setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
      testMatch: ['<rootDir>/{src,vantu-ui}/**/*.test.{ts,tsx}'],
      moduleNameMapper: aliases,
      transform: { '\\.mjs$': 'babel-jest' },
      transformIgnorePatterns: [`node_modules/(?!(${esmPackages}))`],
    },
    {
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{sandbox,scripts}/**/*.test.ts'],
      moduleNameMapper: aliases,
      transform: {
        '\\.[jt]s$': [
          'babel-jest',
          {
            configFile: false,
            presets: ['@babel/preset-typescript'],
            plugins: ['@babel/plugin-transform-modules-commonjs'],
          },
        ],
      },
      transformIgnorePatterns: [`node_modules/(?!(${esmPackages}))`],
    },
  ],
};
