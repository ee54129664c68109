import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { AssetSection } from './AssetSection';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/marketData/usePricePolling', () => ({
  usePricePolling: () => ({ pollingInterval: 1000 }),
}));

const GROVANE = { symbol: 'GRV', name: 'Grovane', instrument_id: 'grovane' };
const VOLTARO = { symbol: 'VOLT', name: 'Voltaro Motors' };

test('what is held never shows among what is only followed, however late it is known', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  let answer = (_: Response) => {};
  const portfolio = new Promise<Response>((resolve) => {
    answer = resolve;
  });
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (input) =>
      (input as Request).url.includes('/portfolio')
        ? portfolio
        : Response.json({ watchlist: [GROVANE, VOLTARO] }),
    );
  await renderInKit(
    <Provider store={createStore()}>
      <AssetSection accountId="mine" onPressAsset={() => {}} />
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(50));
  expect(screen.getByTestId('landing-following-loading-list')).toBeVisible();
  expect(screen.queryByText('Grovane')).toBeNull();

  answer(Response.json({ positions: { any: GROVANE } }));
  expect(await screen.findByText('Voltaro Motors')).toBeVisible();
  expect(screen.getAllByText('Grovane')).toHaveLength(1);
});

test('what is held stays while what is followed can’t be read, and is asked for again', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  let asked = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    if ((input as Request).url.includes('/portfolio')) {
      return Response.json({ positions: { any: GROVANE } });
    }
    asked += 1;
    await new Promise((resolve) => setTimeout(resolve, 400));
    return new Response('{}', { status: 404 });
  });
  await renderInKit(
    <Provider store={createStore()}>
      <AssetSection accountId="mine" onPressAsset={() => {}} />
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByTestId('landing-following-failed')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(asked).toBe(2);
  expect(screen.getByText('Grovane')).toBeVisible();
});
