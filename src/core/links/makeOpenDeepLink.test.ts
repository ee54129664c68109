import { setLinkRouter } from './linkRouter';
import { makeOpenDeepLink } from './makeOpenDeepLink';

beforeAll(() =>
  setLinkRouter({
    canHandle: (path) => /^\/link\/(home|welcome)/.test(path),
    follow: () => {},
  }),
);

const openLink = (link: string) => {
  const opened: string[] = [];
  const into = (place: string) => (target: string) => opened.push(`${place}: ${target}`);
  makeOpenDeepLink({
    openInApp: into('in-app'),
    openExternally: into('outside'),
    openInWebView: into('web view'),
  })(link);
  return opened;
};

test.each([
  ['https://link.tamlo.example/link/home?utm_source=mail', '/link/home?utm_source=mail'],
  ['https://link.drovana.example/link/welcome', '/link/welcome'],
])('%s opens in the app', (link, path) => {
  expect(openLink(link)).toEqual([`in-app: ${path}`]);
});

test('a listed page opens in the web view', () => {
  const link = 'https://web.vantu.example/disputes/42?token=a';
  expect(openLink(link)).toEqual([`web view: ${link}`]);
});

test.each([
  'https://link.tamlo.example/resources/tiles/gas.png',
  'https://link.tamlo.example/link/no-such-screen',
  'http://link.tamlo.example/link/home',
  'https://link.tamlo.example.evil.example/link/home',
  'https://link.tamlo.example@evil.example/link/home',
  'https://web.vantu.example.evil.example/disputes/42',
  'https://web.vantu.example/activate',
  'tel:+18005550100',
  'not a link',
])('%s opens outside', (link) => {
  expect(openLink(link)).toEqual([`outside: ${link}`]);
});
