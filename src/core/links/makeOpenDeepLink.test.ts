import { makeOpenDeepLink } from './makeOpenDeepLink';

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
  ['https://link.tamlo.example/link/spend?x=1', '/link/spend?x=1'],
  ['https://link.drovana.example/link/vantuToVantu/send/ana/QR', '/link/vantuToVantu/send/ana/QR'],
])('%s opens in the app', (link, path) => {
  expect(openLink(link)).toEqual([`in-app: ${path}`]);
});

test('a listed page opens in the web view', () => {
  const link = 'https://web.vantu.example/disputes/42?token=a';
  expect(openLink(link)).toEqual([`web view: ${link}`]);
});

test.each([
  'https://link.tamlo.example/resources/tiles/gas.png',
  'http://link.tamlo.example/link/spend',
  'https://link.tamlo.example.evil.example/link/spend',
  'https://link.tamlo.example@evil.example/link/spend',
  'https://web.vantu.example.evil.example/disputes/42',
  'https://web.vantu.example/activate',
  'tel:+18005550100',
  'not a link',
])('%s opens outside', (link) => {
  expect(openLink(link)).toEqual([`outside: ${link}`]);
});
