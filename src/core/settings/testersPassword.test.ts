import { transformFileSync } from '@babel/core';
import { constantFoldingPlugin } from 'metro-transform-plugins';

afterEach(() => {
  delete process.env.EXPO_PUBLIC_APP_ENV;
  delete process.env.EXPO_PUBLIC_DEBUG_PASSWORD;
});

test.each([
  ['production', false],
  ['production-experiment', false],
  ['', false],
  ['staging', true],
])('the bundle of a "%s" build carries a tester’s password: %s', (name, isCarried) => {
  process.env.EXPO_PUBLIC_APP_ENV = name;
  process.env.EXPO_PUBLIC_DEBUG_PASSWORD = 'tester-password';
  const caller = { name: 'metro', bundler: 'metro', platform: 'android', isDev: false };
  const bundled = transformFileSync(require.resolve('./settings'), {
    envName: 'production',
    caller,
    plugins: [constantFoldingPlugin],
  });
  expect(bundled?.code?.includes('tester-password')).toBe(isCarried);
});
