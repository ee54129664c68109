import AsyncStorage from '@react-native-async-storage/async-storage';
import { getBooleanUserPreference, setUserPreference } from './userPreferences';

jest.mock('@/platform/secureStorage/secureStorage');

test.each([
  ['TRUE', true],
  ['true', true],
  ['false', false],
  ['yes', false],
  [undefined, false],
])('a boolean preference stored as %s', async (text, expected) => {
  if (text) await setUserPreference('key', text);
  else await AsyncStorage.removeItem('key');
  expect(await getBooleanUserPreference('key')).toBe(expected);
});

test('a failing storage names the preference', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  await expect(setUserPreference('key', 'a')).rejects.toThrow(
    'Unable to set user preference with key: key',
  );
});
