import { versionCheckerBaseQuery } from './versionCheckerApi';

jest.mock('@/platform/device/getAppVersionNumber', () => ({ getAppVersionNumber: () => '1.9.0' }));

const ask = async (page: () => Response, type = 'GET') => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => page());
  return versionCheckerBaseQuery({ type }, {} as never, {});
};

test.each([
  ['[[["1.10.0"]],[[[33]]]', '1.10.0', true],
  ['<p>Version 1.9.0</p>', '1.9.0', false],
  ['<p>Version 1.8.9</p>', '1.8.9', false],
])('the store page %s', async (text, latestVersion, isUpdateAvailable) => {
  expect(await ask(() => new Response(text))).toEqual({
    data: { latestVersion, isUpdateAvailable },
  });
});

test('a failed look-up is an error to tell, never a thrown one', async () => {
  expect(await ask(() => new Response('Version 1.10.0', { status: 503 }))).toEqual({
    error: "The app store's page names no version",
  });
  expect(await ask(() => new Response(), 'POST')).toEqual({ error: 'INVALID ARG' });
});
