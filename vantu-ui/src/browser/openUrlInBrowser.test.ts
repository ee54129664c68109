import { openBrowserAsync } from 'expo-web-browser';
import { COLORS } from '../theme/colors';
import { openUrlInBrowser } from './openUrlInBrowser';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(() => Promise.reject()) }));

const open = jest.mocked(openBrowserAsync);

beforeEach(() => open.mockClear());

test.each([
  undefined,
  '',
  'javascript:alert(1)',
  ' JavaScript:alert(1)//https://vantu.com',
  'file:///etc/hosts',
  'tel:911',
])('%j opens nothing', (url) => {
  openUrlInBrowser(url);
  expect(open).not.toHaveBeenCalled();
});

test('a page opens in the app’s colours, or in the style given and no other', () => {
  openUrlInBrowser('https://vantu.com/terms');
  expect(open.mock.lastCall).toMatchObject([
    'https://vantu.com/terms',
    { toolbarColor: COLORS.colors.accentA, showTitle: true },
  ]);
  openUrlInBrowser('HTTP://vantu.com', { dismissButtonStyle: 'close' });
  expect(open.mock.lastCall?.[1]).toEqual({ dismissButtonStyle: 'close' });
});
