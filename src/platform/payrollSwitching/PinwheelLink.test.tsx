import { readFileSync } from 'node:fs';
import { render, screen } from '@testing-library/react-native';
import { PinwheelLink } from './PinwheelLink';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const [, script = ''] =
  readFileSync('public/pinwheel.html', 'utf8').match(/<script>(.*)<\/script>/s) ?? [];

/** Runs our page around the firm's script as a link opens it in a browser of this name. */
function openPage(userAgent: string) {
  const page = { leadsTo: 'the firm' };
  const window = {};
  const location = {
    hash: '#token=1',
    replace: (to: string) => Object.assign(page, { leadsTo: to }),
  };
  const document = { createElement: () => ({}), body: { append: () => {} } };
  const names = { window, parent: window, navigator: { userAgent }, location, document };
  new Function(...Object.keys(names), 'history', script)(...Object.values(names), {
    replaceState: () => {},
  });
  return page.leadsTo;
}

test('our page around the firm’s script opens for the phone app’s screen, not for who follows a link', async () => {
  await render(
    <PinwheelLink
      address="https://app.tamlo.example/pinwheel.html"
      linkToken="1"
      onMessage={() => {}}
      renderLoading={() => <></>}
      renderError={() => <></>}
      testID="pinwheel"
    />,
  );
  const { applicationNameForUserAgent } = screen.getByTestId('pinwheel').props;
  expect(openPage(`Mozilla/5.0 (Linux; Android 15; wv) ${applicationNameForUserAgent}`)).toBe(
    'the firm',
  );
  expect(openPage('Mozilla/5.0 (Linux; Android 15; wv)')).toBe('/');
});
