/*
 * Runs the hook with a mocked session and a mocked wallet, while getCardNativeWalletStatus between
 * them is the real one. Each visit renders the hook once and returns what it said about adding the
 * card.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { Session } from '@/core/session/types';
import type { CardNativeWalletStatus } from '@/platform/deviceWallet/cardWallet';
import { getCardWalletStatus } from '@/platform/deviceWallet/getCardWalletStatus';
import { useGetAddToWalletStatus } from './useGetAddToWalletStatus';

// Without a session the hook would stop before it reaches the wallet.
jest.mock('@/core/session/getSession', () => ({
  getSession: async () => ({ token: { accessToken: 'token' } }) as Session,
}));
jest.mock('@/platform/deviceWallet/getCardWalletStatus');

const answer = jest.mocked(getCardWalletStatus);

async function visit(card: { cardId?: string; lastFour?: string; isFocused: boolean }) {
  const setIsWalletStatusFetching = jest.fn();
  const setCanAddCardToWallet = jest.fn();
  await renderHook(() =>
    useGetAddToWalletStatus({ ...card, setIsWalletStatusFetching, setCanAddCardToWallet }),
  );
  // The last call matters: a visit that asks reports true first, and false once the wallet has
  // answered or failed.
  await waitFor(() => expect(setIsWalletStatusFetching).toHaveBeenLastCalledWith(false));
  return setCanAddCardToWallet.mock.calls;
}

const CARD = { cardId: 'card', lastFour: '5309', isFocused: true };

// [[canAdd]] means one call with one argument, so a second report would fail the test too.
test.each<[CardNativeWalletStatus, boolean]>([
  ['CARD_DOESNT_EXIST', true],
  ['CARD_ALREADY_EXISTS', false],
  ['MISSING_CONFIGURATION', false],
  ['UNSUPPORTED_DEVICE', false],
])('%s', async (status, canAdd) => {
  answer.mockResolvedValueOnce({ status });
  expect(await visit(CARD)).toEqual([[canAdd]]);
});

// The setter isn't called at all, so the caller keeps what it knew before.
test('a wallet that fails leaves nobody waiting', async () => {
  answer.mockRejectedValueOnce(new Error('The wallet broke'));
  expect(await visit(CARD)).toEqual([]);
});

test('the wallet isn’t asked for a card that is unknown or out of view', async () => {
  // Forgets the calls of the tests above, which would count here.
  answer.mockClear();
  await visit({ isFocused: true });
  await visit({ ...CARD, isFocused: false });
  expect(answer).not.toHaveBeenCalled();
});
