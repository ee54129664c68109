import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingWalletDevicesApi } from '@/domain/banking/bankingWalletDevicesApi';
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
  const userId = selectUserId(getState());
  const { isSell, accountId = '', amount, quantity } = order;
  const find = () =>
    selectAssetTransferFundingAccounts(userId)(getState()).find(({ id }) => id === accountId);
  if (!find()) {
    // A card that was just added.
    const { initiate } = bankingWalletDevicesApi.endpoints.getBankingWalletDevicesSources;
    await dispatch(initiate({ userId, oneTimeUse: 'false' }, { forceRefetch: true }));
  }
  const account = find();
  const state = getState();
  const pocketId = account?.isDebitCard
    ? (selectVantuDebitPocket(userId)(state)?.pocket_id ?? '')
    : accountId;
  const cryptoId = selectCryptoEnrollmentId(state) ?? '';
  const request = toEstimateRequest({ ...order, pocketId, cryptoId });
  const { orderEstimate } = cryptoOrdersApi.endpoints;
  const quote = await dispatch(orderEstimate.initiate(request, { track: false })).unwrap();
  return {
    ...toReviewParams(quote, isSell),
    isSell,
    asked: { amount, quantity },
    debitCardFundingId: !isSell && account?.isDebitCard ? account.id : undefined,
    fromRecurringBuysSettings: order.isRecurring,
  };
}
