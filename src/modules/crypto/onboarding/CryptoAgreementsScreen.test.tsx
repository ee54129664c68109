import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { LoaderContext } from '@/core/loader/useLoader';
import { createStore } from '@/core/store/createStore';
import type { CryptoNavigation } from '../routes';
import { CryptoAgreementsScreen } from './CryptoAgreementsScreen';

const mockOpen = jest.fn();
jest.mock('@/core/navigation/useResetNavigation', () => ({ useResetNavigation: () => mockOpen }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useRoute: () => ({ name: 'a page' }),
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

const wave = {
  showLoader: () => {},
  hideLoader: () => {},
  showWaveLoader: () => {},
  setWaveLoaderFinishedText: () => {},
  hideWaveLoader: (onEnded = () => {}) => onEnded(),
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('who agrees again below the wave, by ear, hears of no error while the application is decided', async () => {
  const zero_hash_tcs = { name: 'terms', version: '4', url: 'https://terms.example' };
  const application = { application_id: 'one', state: 'STARTED', accepted_tcs: { zero_hash_tcs } };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { url } = input as Request;
    if (url.endsWith('/submission')) application.state = 'PENDING';
    const isList = url.endsWith('/applications');
    return Response.json(isList ? { applications: [application] } : application);
  });
  await renderInKit(
    <Provider store={createStore()}>
      <LoaderContext value={wave}>
        <CryptoAgreementsScreen navigation={{} as CryptoNavigation} />
      </LoaderContext>
    </Provider>,
  );
  const agree = async (thenMs: number) => {
    await fireEvent.press(screen.getByRole('button', { name: 'Agree' }));
    await act(() => jest.advanceTimersByTimeAsync(thenMs));
  };
  await agree(3000);
  await agree(30_000);
  expect(mockOpen.mock.calls.map(([{ newRoutes }]) => newRoutes)).toEqual([
    [{ name: 'CryptoPendingApplicationScreen' }],
  ]);
});
