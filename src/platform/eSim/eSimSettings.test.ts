import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { eSimSettings } from './eSimSettings';

jest.mock('expo-clipboard');
jest.mock('expo-intent-launcher', () => ({
  ...jest.requireActual('expo-intent-launcher'),
  startActivityAsync: jest.fn(),
}));

test('a phone without settings for eSIMs alone opens the others', async () => {
  const start = jest.mocked(startActivityAsync);
  start.mockRejectedValueOnce(new Error('No Activity found to handle Intent'));
  expect(await eSimSettings.setupEsim('LPA:1$a$b')).toBe(true);
  expect(start).toHaveBeenLastCalledWith(ActivityAction.SETTINGS);
});
