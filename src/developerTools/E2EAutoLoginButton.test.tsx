import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { KELVRA_USER_ID_JWT_KEY } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import { getLaunchArgument, isDev } from '@/core/settings/environment';
import { signIn } from '@/core/signIn/signIn';
import { signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { E2EAutoLoginButton } from './E2EAutoLoginButton';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/core/signIn/signIn', () => ({ signIn: jest.fn() }));
jest.mock('@/core/settings/environment', () => ({
  ...jest.requireActual('@/core/settings/environment'),
  isDev: jest.fn(),
  getLaunchArgument: jest.fn(),
}));

const token = fakeToken(
  { [KELVRA_USER_ID_JWT_KEY]: 'nadia' },
  { refreshToken: 'the-refresh-token', idToken: 'the-id-token' },
);

async function open(isDevelopment: boolean, launchArguments: Record<string, unknown>) {
  jest.mocked(isDev).mockReturnValue(isDevelopment);
  jest.mocked(getLaunchArgument).mockImplementation((name) => launchArguments[name] as never);
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(signInStatusChanged('signedOut'));
  await renderInKit(
    <Provider store={store}>
      <E2EAutoLoginButton />
    </Provider>,
  );
  return screen.queryByTestId('welcome-screen-detox-auto-log-in-button');
}

it('is only there for tests of a development build', async () => {
  expect(await open(true, {})).toBeNull();
  expect(await open(false, { detoxAutoLogin: true, e2eToken: token })).toBeNull();
});

it('signs in with the token given, which no log holds', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const button = await open(true, { detoxAutoLogin: true, e2eToken: token });
  await fireEvent.press(button as NonNullable<typeof button>);
  await waitFor(() => expect(signIn).toHaveBeenCalled());
  expect((await getSession())?.userId).toBe('nadia');
  const logged = JSON.stringify(log.mock.calls);
  expect(logged).toContain('e2e session: ');
  for (const secret of [token.accessToken, 'the-refresh-token', 'the-id-token']) {
    expect(logged).not.toContain(secret);
  }
});
