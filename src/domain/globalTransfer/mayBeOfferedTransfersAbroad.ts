/*
 * Decides whether a customer may be told about sending money abroad. The hook gathers what the
 * store, the device and the server know of earlier transfers, and the plain function weighs the
 * finished facts. The hook doesn't supply hasChecking, isLite or features, so its caller has to
 * add them before asking the function.
 */
import { isTimestampWithinDays } from '@/core/dates/dateArithmetic';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { selectFeatureUserCanSendGlobalTransfer } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectBankingUserIsGlobalTransferOnboardingCompleted } from '@/domain/bankingUser/bankingUserSelectors';
import { lastUseKey } from '@/domain/transfers/lastUses';
import { lastDays, useGetGlobalTransactionHistoryQuery } from './globalTransferApi';
import { selectHasCompletedGlobalTransfer } from './globalTransferSlice';

type Customer = {
  hasChecking: boolean;
  isLite: boolean;
  canSendAbroad: boolean;
  /** Whoever did needs no reminder that they can. */
  hasSentAbroadLately: boolean;
  /** What is in service. */
  features: Pick<BankingFlagsAvailability, 'GLOBAL_TRANSFER'>;
};

export const mayBeOfferedTransfersAbroad = (customer: Customer): boolean =>
  customer.hasChecking &&
  !customer.isLite &&
  customer.canSendAbroad &&
  !customer.hasSentAbroadLately &&
  isBankingFeatureAvailable(customer.features.GLOBAL_TRANSFER);

/**
 * Both the device's timestamp and the server's history are held against this span. On April 2,
 * 2020 the history would be asked for from March 1 on.
 */
const REMEMBERED_DAYS = 32;

/** What decides about it. An unknown history keeps nobody from hearing of it. */
export function useTransfersAbroadCustomer({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  // Covers a transfer made since the app was opened, without waiting for the history to be read
  // again.
  const hasJustSent = useAppSelector(selectHasCompletedGlobalTransfer);
  /** Those who aren't set up for it never sent anything. */
  const canSendAbroadAtOnce = useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted);
  // The last transfer abroad: by this device, and by any.
  const last = useGetFromAsyncStorageQuery(lastUseKey(userId, 'GLOBAL_TRANSFER_SUBMITTED'), {
    skip: skip || !userId,
  });
  // Asked for only where it can still change the answer: after a transfer in this session the
  // outcome is settled already.
  const history = useGetGlobalTransactionHistoryQuery(lastDays(userId, REMEMBERED_DAYS), {
    skip: skip || hasJustSent || !canSendAbroadAtOnce,
  });
  // One sign of a recent transfer is enough, whichever source it comes from. The object calls a
  // hook as well, so no early return may be put above it.
  return {
    isLoading: last.isLoading || history.isLoading,
    customer: {
      canSendAbroad: useAppSelector(selectFeatureUserCanSendGlobalTransfer),
      canSendAbroadAtOnce,
      lastSentAbroad: last.data,
      hasSentAbroadLately:
        hasJustSent ||
        isTimestampWithinDays(last.data, REMEMBERED_DAYS) ||
        Boolean(history.data?.consumer_transaction_history?.length),
    },
  };
}
