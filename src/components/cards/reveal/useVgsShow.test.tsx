import { act, renderHook } from '@testing-library/react-native';
import * as sessions from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import * as accounts from '@/domain/creditCard/useCreditCardAccount';
import * as vault from '@/platform/cardVault/cardReveal';
import { useVgsShow } from './useVgsShow';

async function open({ accountId = 'account', codes = [200] } = {}) {
  jest.spyOn(accounts, 'useCreditCardAccountId').mockReturnValue(accountId || undefined);
  jest
    .spyOn(sessions, 'getSession')
    .mockResolvedValue({ token: { accessToken: 'token' } } as unknown as Session);
  const reveal = jest.spyOn(vault, 'revealCardData');
  for (const code of codes) reveal.mockResolvedValueOnce({ code });
  const { result } = await renderHook(() => useVgsShow());
  return { result, reveal };
}

afterEach(() => jest.restoreAllMocks());

test('a refusal is told and can be tried again, and what is shown isn’t asked for twice', async () => {
  const { result, reveal } = await open({ codes: [401, 200] });
  await act(() => expect(result.current.revealCardData('card')).rejects.toThrow('401'));
  expect(result.current.isLoading).toBe(false);
  await act(() => result.current.revealCardData('card'));
  await act(() => result.current.revealCardData('card'));
  expect(reveal).toHaveBeenCalledTimes(2);
  expect(reveal.mock.calls[0]?.[0].path).toBe('/credit-card/v1/accounts/account/cards/card/pan');
});

test('a refused new number isn’t taken for one', async () => {
  const { result } = await open({ codes: [500] });
  await act(() => expect(result.current.requestNewCardNumber()).rejects.toThrow('500'));
});

test('nothing is sent for customers without a credit card', async () => {
  const { result, reveal } = await open({ accountId: '' });
  await act(() => expect(result.current.revealCardData('card')).rejects.toThrow('No account ID'));
  expect(reveal).not.toHaveBeenCalled();
});
