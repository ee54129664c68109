/*
 * Gathers from the store, from storage and from promo tags the facts by which getCashControlTarget
 * picks a screen. It is a hook whose values follow the current user, and it writes nothing.
 */
import { useGetCashControlItemPromoTag } from '@/components/cashControlPromos/useGetCashControlItemPromoTag';
import { selectCashControlCTAStatus } from '@/core/app/appSelectors';
import {
  selectFeatureShowBankingVantuToVantuExperimentalFlow,
  selectUserEnabledAndOnboardedForVantuToVantuSend,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { selectBankingUserIsGlobalTransferOnboardingCompleted } from '@/core/bankingUser/bankingUserSelectors';
import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetAndParseFromAsyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { CustomerSituation } from './getCashControlTarget';

/**
 * Starts with the user id, so one customer's mark doesn't count for another on the same device.
 */
export const cardSwitchingSeenKey = (userId: string) =>
  `${userId}:PAYMENT_SWITCH_CASH_CONTROL_PRESSED`;

export function useCustomerSituation(): CustomerSituation {
  const userId = useAppSelector(selectUserId);
  // Undefined is taken as false, which leads to the cross-sell screen for check deposits.
  const { isPlusUser = false } = useIsPlusUser({});
  const { data: cardSwitchingSeenAt } = useGetAndParseFromAsyncStorage<number>(
    cardSwitchingSeenKey(userId),
  );
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  // The selectors run as hooks inside the object, so keep this return unconditional.
  return {
    isPlusUser,
    canSendToPeople: useAppSelector(selectUserEnabledAndOnboardedForVantuToVantuSend),
    hasExperimentalFlowToPeople: useAppSelector(
      selectFeatureShowBankingVantuToVantuExperimentalFlow,
    ),
    isGlobalTransferOnboarded: useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted),
    isBillPayCTASeen: useAppSelector(selectCashControlCTAStatus).billPayCTASeen,
    isCardSwitchingSeen: cardSwitchingSeenAt !== undefined,
    // Turns a tag or its absence into a plain yes or no for the given item.
    isPromoted: (id) => getItemPromoTagById(id) !== undefined,
  };
}
