import AsyncStorage from '@react-native-async-storage/async-storage';
import { getIdentityContext } from './identityContext';

const BUCKET = 'LD_BUCKET_NUMBER';

beforeEach(() => AsyncStorage.clear());

test.each([
  [0, 'bucket.10'],
  [0.0099, 'bucket.10'],
  [0.01, 'bucket.0'],
  [0.1, 'bucket.1'],
  [0.9999, 'bucket.9'],
])('a device that draws %d belongs to %s from then on', async (draw, key) => {
  await AsyncStorage.setItem(BUCKET, '');
  jest.spyOn(Math, 'random').mockReturnValueOnce(draw);
  expect(await getIdentityContext()).toMatchObject({ kind: 'preauth-user', key });
  expect(await getIdentityContext({ email: 'no-id@example.com' })).toMatchObject({ key });
});

test('a device that can keep no bucket gets flags under the default key', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  expect(await getIdentityContext()).toMatchObject({ key: 'bucket.default.key' });
});

test('a customer is known by their id', async () => {
  const user = { userId: 'u1', firstName: 'Ana', lastName: 'Reyes' };
  expect(await getIdentityContext(user)).toMatchObject({
    kind: 'user',
    key: 'u1',
    firstName: 'Ana',
    email: '',
  });
});
