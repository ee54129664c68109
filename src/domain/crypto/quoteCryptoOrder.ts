import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectVantuDebitPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectAssetTransferFundingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { cryptoOrdersApi } from './cryptoOrdersApi';
import {
  type CryptoOrderReviewParams,
  type CryptoPendingOrder,
  toEstimateRequest,
  toReviewParams,
} from './orderReview';

/**
 * Asks what an order would cost or bring now, and gives what its review needs; fails with the error of the
 * request. What a debit card pays goes through the checking pocket.
 */
export async function quoteCryptoOrder(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  order: CryptoPendingOrder,
): Promise<CryptoOrderReviewParams> {
  const state = getState();
  const userId = selectUserId(state);
  const { isSell, accountId = '', quantity } = order;
  const account = selectAssetTransferFundingAccounts(userId)(state).find(
    ({ id }) => id === accountId,
  );
  const pocketId = account?.isDebitCard
    ? (selectVantuDebitPocket(userId)(state)?.pocket_id ?? '')
    : accountId;
  const cryptoId = selectCryptoEnrollmentId(state) ?? '';
  const request = toEstimateRequest({ ...order, pocketId, cryptoId });
  const { initiate } = cryptoOrdersApi.endpoints.orderEstimate;
  const quote = await dispatch(initiate(request, { track: false })).unwrap();
  return {
    ...toReviewParams(quote, isSell),
    isSell,
    isSellAll: isSell && quantity !== undefined,
    debitCardFundingId: !isSell && account?.isDebitCard ? account.id : undefined,
  };
}
