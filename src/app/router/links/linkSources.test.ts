import { createStore } from '@/core/store/createStore';
import { attributionLinks } from '@/platform/links/attributionLinks';
import * as systemLinks from '@/platform/links/systemLinks';
import { getInitialURL, handleAttributedLink, toPath } from './linkSources';

jest.spyOn(console, 'log').mockImplementation(() => {});
const openUrl = jest.spyOn(attributionLinks, 'openUrl').mockImplementation(() => {});

async function receive(link: Parameters<typeof handleAttributedLink>[0]) {
  const { dispatch, getState } = createStore();
  const opened: object[] = [];
  await handleAttributedLink(link, dispatch, (path) => {
    const { onboarding, utms } = getState();
    opened.push({
      path,
      source: utms.utms.utm_source,
      product: onboarding.onboarding.productIntent,
    });
  });
  return opened;
}

test.each([
  ['link/home', 'link/home?SRI=s%261'],
  ['link/home?a=1', 'link/home?a=1&SRI=s%261'],
  ['link/home?SRI=other', 'link/home?SRI=other'],
])('%s is followed as %s', async ($deeplink_path, path) => {
  expect(await receive({ params: { $deeplink_path, SRI: 's&1' } })).toMatchObject([{ path }]);
});

test('the campaign is noted before its link is followed, even if little is known of it', async () => {
  const params = {
    $deeplink_path: 'link/welcome',
    '~channel': 'radio',
    '~campaign': 'banking-may',
  };
  const expected = [{ path: 'link/welcome', source: 'radio', product: 'vantu_banking' }];
  expect(await receive({ params })).toEqual(expected);

  jest.spyOn(attributionLinks, 'getFirstReferringParams').mockRejectedValueOnce(new Error('no'));
  expect(await receive({ params })).toMatchObject([{ path: 'link/welcome', source: 'radio' }]);
});

test('a link that can’t be looked up opens nothing', async () => {
  expect(await receive({ error: 'timeout', params: { $deeplink_path: 'link/home' } })).toEqual([]);
  expect(await receive({ params: { '~channel': 'radio' } })).toEqual([]);
  expect(await receive({ uri: 'https://tamlo.example/x' })).toEqual([]);
  expect(openUrl).toHaveBeenCalledWith('https://tamlo.example/x');
});

const LAUNCH_LINK = 'https://link.tamlo.example/link/home';

test.each([
  [
    'on our hosts',
    'https://link.tamlo.example/link/spend',
    'https://link.tamlo.example/link/spend',
  ],
  ['elsewhere', 'https://other.example/link.tamlo.example', LAUNCH_LINK],
  ['that can’t be read', new Error('no service'), LAUNCH_LINK],
])('with a message’s link %s the app starts as it should', async (_, messageLink, expected) => {
  jest.spyOn(systemLinks, 'getLaunchLink').mockResolvedValue(LAUNCH_LINK);
  const ofMessage = jest.spyOn(systemLinks, 'getMessageLaunchLink');
  if (typeof messageLink === 'string') ofMessage.mockResolvedValue(messageLink);
  else ofMessage.mockRejectedValue(messageLink);
  expect(await getInitialURL()).toBe(expected);
});

test.each([
  ['https://link.tamlo.example/link/home?a=1', '/link/home?a=1'],
  ['link/home', 'link/home'],
  ['https://link.tamlo.example.evil.example/link/home', undefined],
  ['javascript:alert(1)', undefined],
])('%s is the path %s', (link, path) => {
  expect(toPath(link)).toBe(path);
});
