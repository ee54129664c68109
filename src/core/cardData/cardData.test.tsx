import { renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useContext } from 'react';
import type { CardVaultReply } from '@/platform/cardVault/cardVaultTypes';
import { submitCardData } from '@/platform/cardVault/submitCardData';
import { useVgsSubmitData, VGSContext, VGSProvider } from './VGSProvider';
import {
  makeCreditCardActivateViaCvcDynamicPath,
  makePosLoanAccountDynamicVgsPath,
  makePosLoanApplicationsDynamicVgsPath,
} from './vgsPaths';
import type { VgsService } from './vgsService';

jest.mock('@/platform/cardVault/submitCardData', () => ({ submitCardData: jest.fn() }));
jest.mock('@/core/settings/config', () => ({
  config: { VGS_ROUTE_ID: 'zarrow route', HALDEN_VGS_ROUTE_ID: 'halden route' },
}));

const NOT_LOADED = 'Submit was called before the form was loaded';
const refused: CardVaultReply = { code: 400, requestId: 'r', error: '{"displayTitle":"Declined"}' };
const accepted: CardVaultReply = { code: 200, requestId: 'r', body: '{"last_four":"4242"}' };

beforeEach(() => jest.mocked(submitCardData).mockReset().mockResolvedValue(accepted));

const wrapper = ({ children }: PropsWithChildren) => <VGSProvider>{children}</VGSProvider>;

/** Two screens of a stack, each with a form of its own, and what the second does by hand. */
async function openScreens(first: VgsService, second: VgsService, autoInit = true) {
  const { result } = await renderHook(
    () => ({
      first: useVgsSubmitData({ service: first }),
      second: useVgsSubmitData({ service: second, autoInit }),
      context: useContext(VGSContext),
    }),
    { wrapper },
  );
  const send = (screen: 'first' | 'second' | 'context') =>
    result.current[screen].submit('/card', 'token', { role: 'BOTH' });
  return { send, loadForm: result.current.context.loadForm };
}

const sentTo = () =>
  jest.mocked(submitCardData).mock.calls.map(([service, { routeId }]) => [service, routeId]);

test('each screen sends to its own back end, whichever was opened last', async () => {
  const { send } = await openScreens('ZARROW', 'TOKENS');
  await send('first');
  await send('second');
  expect(sentTo()).toEqual([
    ['ZARROW', 'zarrow route'],
    ['TOKENS', 'halden route'],
  ]);
  // The form left over is another back end's.
  await expect(send('first')).rejects.toThrow(NOT_LOADED);
});

test('a refused card can be sent again, an accepted one only with a new form', async () => {
  const { send, loadForm } = await openScreens('HALDEN', 'HALDEN', false);
  jest.mocked(submitCardData).mockResolvedValueOnce(refused);
  expect(await send('first')).toEqual({
    code: 400,
    requestId: 'r',
    error: { displayTitle: 'Declined' },
  });
  expect(await send('first')).toEqual({ code: 200, requestId: 'r', body: { last_four: '4242' } });
  await expect(send('first')).rejects.toThrow(NOT_LOADED);
  loadForm('HALDEN', ['CARD_CVC']);
  await expect(send('first')).resolves.toMatchObject({ code: 200 });
});

test('a screen that loads no form sends nothing until something else has loaded it', async () => {
  const { result } = await renderHook(
    () => ({
      screen: useVgsSubmitData({ service: 'ZARROW', autoInit: false }),
      context: useContext(VGSContext),
    }),
    { wrapper },
  );
  const send = () => result.current.screen.submit('/card', 'token', {});
  await expect(send()).rejects.toThrow(NOT_LOADED);
  result.current.context.loadForm('ZARROW', ['CARD_NUMBER']);
  await expect(send()).resolves.toMatchObject({ code: 200 });
});

test('silence is no success', async () => {
  jest.mocked(submitCardData).mockResolvedValue({ code: 200, requestId: 'r' });
  const { send } = await openScreens('ZARROW', 'HALDEN');
  await expect(send('first')).rejects.toThrow('No VGS response body');
});

test('a silent vault keeps nobody for longer than a minute', async () => {
  jest.mocked(submitCardData).mockReturnValue(new Promise(() => {}));
  const { send } = await openScreens('ZARROW', 'HALDEN');
  jest.useFakeTimers();
  const refusal = expect(send('first')).rejects.toThrow('in time');
  await jest.advanceTimersByTimeAsync(60_000);
  await refusal;
  jest.useRealTimers();
});

test('an id stays one part of the path', () => {
  expect(makePosLoanAccountDynamicVgsPath('a/../b?', '1 2')).toBe(
    '/posloan/v1/accounts/a%2F..%2Fb%3F/loans/1%202/card',
  );
  expect(() => makePosLoanApplicationsDynamicVgsPath('..')).toThrow();
  expect(() => makeCreditCardActivateViaCvcDynamicPath('', 'card')).toThrow();
});
