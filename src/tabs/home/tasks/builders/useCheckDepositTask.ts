/*
 * Decides whether the home screen suggests a check deposit, and where a tap on it leads.
 * Eligibility comes first; only for eligible customers does the hook read a marker on the device,
 * and only without that marker does it request the list of deposits. A deposit that wasn't
 * declined hides the task and sets the marker, which spares later visits the request.
 */
import { useEffect } from 'react';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useGetBankingCheckDepositsQuery } from '@/domain/banking/bankingApi';
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowNewCheckDepositExperience,
  selectIsRdcFeatureAvailable,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectIsGrovaneMoneyServicesCustomer } from '@/domain/bankingUser/bankingUserSelectors';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { isWeb } from '@/platform/os';
import type { TaskResult } from '../BalanceTask';
import '../strings';

const KEY = 'check-deposit-task-cell';

/** For customers who cash checks at Grovane and have never done it here. */
export function useCheckDepositTask(): TaskResult {
  // The destination is worked out on each render, before any tap, because hooks can't run inside
  // onPress.
  const open = useOpenRoute('MoveMoney', { screen: useCheckDepositScreen() });
  const userId = useAppSelector(selectUserId);
  const canDeposit = useAppSelector(selectIsRdcFeatureAvailable);
  const cashesAtGrovane = useAppSelector(selectIsGrovaneMoneyServicesCustomer);
  // The user id is part of the storage key and of the request, so nobody is eligible before it is
  // known.
  const isEligible = !isWeb() && Boolean(userId) && canDeposit && cashesAtGrovane;
  const { hasCashedCheck, isLoading } = useHasCashedCheck({ skip: !isEligible });
  // While the answer is pending hasCashedCheck is false and the task is returned along with
  // isLoading true, so callers must wait for isLoading before they show it.
  if (!isEligible || hasCashedCheck) return { isLoading };
  return {
    isLoading,
    task: {
      key: KEY,
      testID: KEY,
      header: templateTs1('checkDepositTaskHeader'),
      subheader: templateTs1('checkDepositTaskSubheader'),
      analytics: ['TaskButtonCheckDeposit'],
      onPress: open,
    },
  };
}

/** Checks are for customers with the paid tier; the others are told of it. */
function useCheckDepositScreen() {
  const { isPlusUser } = useIsPlusUser({});
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const { flags } = useBankingFeaturesAvailability({ skip: !hasDownState });
  const hasNewScreen = useAppSelector(selectFeatureShowNewCheckDepositExperience);
  if (!isPlusUser || !isBankingFeatureAvailable(flags.RDC)) {
    return 'CheckDepositCrossSellInterstitial';
  }
  return hasNewScreen ? 'CheckDepositV2' : 'CheckDeposit';
}

/** Whether a check of the customer's was ever taken. Once known, it is remembered on the device. */
function useHasCashedCheck({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  // The id in the key keeps customers who share a device apart.
  const key = `${userId}:USER_HAS_CASHED_CHECK`;
  const marker = useGetFromAsyncStorageQuery(key, { skip: skip || !userId });
  const isRemembered = marker.data === BOOLEAN_ASYNC_STORAGE_TRUE;
  // A skipped read stays uninitialized, so an ineligible customer causes no request. Otherwise the
  // request waits until the marker has been read and isn't set.
  const isAsked = !marker.isUninitialized && !marker.isLoading && !isRemembered;

  // Without a deposit the list can't be had, which says as much as an empty one.
  const { data: deposits, isLoading } = useGetBankingCheckDepositsQuery(
    { userId },
    { skip: !isAsked },
  );
  // Any status but DECLINED counts: DECLINED and APPROVED together give true, DECLINED alone gives
  // false, and so does an empty list.
  const hasCashed = deposits?.data.some(({ status }) => status !== 'DECLINED') ?? false;
  // Only a yes is stored. A no may change with the next deposit, so it is asked again.
  useEffect(() => {
    if (hasCashed) void setItemInAsyncStorage(key, BOOLEAN_ASYNC_STORAGE_TRUE);
  }, [hasCashed, key]);

  return { hasCashedCheck: isRemembered || hasCashed, isLoading: marker.isLoading || isLoading };
}
