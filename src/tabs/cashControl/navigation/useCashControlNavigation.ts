/*
 * Handles a press on a menu item, from the checks that may stop it to the screen that opens. The
 * hook collects the customer's situation, the blocked state and the dialogs on render, and the
 * returned handler works with those values. It goes through the reasons against opening one after
 * the other and acts on the first that applies; if none does, open looks up the target and
 * navigates. Card switching also leaves a mark in storage, which useCustomerSituation reads to
 * skip the introduction later.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { config } from '@/core/settings/config';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import {
  selectFeatureShowBankingVantuToVantuExperimentalFlow,
  selectUserEnabledAndOnboardedForVantuToVantuSend,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectBankingUserIsGlobalTransferOnboardingCompleted } from '@/domain/bankingUser/bankingUserSelectors';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useIsBillPayKnown } from '@/domain/billPay/billPayIntroduction';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';
import type { CashControlRoutes } from '@/domain/cashControl/cashControlRoutes';
import { useIsUserUnavailableForFennix } from '@/domain/crewline/useIsUserUnavailableForFennix';
import { isAndroid } from '@/platform/os';
import {
  isCashControlItemUndiscoverable,
  shouldShowUserAgeRestrictionDialog,
  shouldShowUserPhoneNumberMissingDialog,
  useIsCashControlItemBlocked,
} from '../rules/itemAvailability';
import { type CustomerSituation, getCashControlTarget } from './getCashControlTarget';
import { useCashControlFeatureAvailabilityDialog } from './useCashControlFeatureAvailabilityDialog';

const logger = new EnhancedLogger({ namespace: 'useCashControlNavigation', teamTag: 'MONEY' });

type Options = {
  bankingFlagsAvailability: BankingFlagsAvailability;
  /** Runs first, whatever comes of the press. */
  handleBeforeAction?: () => void;
};

/** Opens an item of the cash-control menu, or tells why it can't be opened. */
export function useCashControlNavigation(options: Options) {
  const { bankingFlagsAvailability, handleBeforeAction } = options;
  const userId = useAppSelector(selectUserId);
  const navigation = useNavigation<NavigationProp<CashControlRoutes>>();
  const isBlocked = useIsCashControlItemBlocked(bankingFlagsAvailability);
  const dialogs = useCashControlFeatureAvailabilityDialog();
  const customer = useCustomerSituation();
  const isUnavailableForFennix = useIsUserUnavailableForFennix();

  // Expects that all checks have passed, as it makes none of its own.
  const open = async (id: CashControlItemId) => {
    // Must come before the lookup, which knows nothing of the platform and would return the in-app
    // FindAnATM screen.
    if (id === 'find-atm' && isAndroid()) return openUrlInBrowser(config.FIND_AN_ATM_URL);
    const target = getCashControlTarget(id, customer);
    if (!target) return;
    // The target is a pair of navigator name and nested screen, which become the two arguments of
    // navigate.
    navigation.navigate(...target);
    if (id === 'payment-switch') {
      // Written after navigating, so the customer doesn't wait for storage. The write happens on
      // every press and replaces the earlier time.
      await setItemInAsyncStorage(cardSwitchingSeenKey(userId), String(Date.now()));
    }
  };

  // The order of the branches decides which reason is told. Age and phone number come before
  // isBlocked: with money movement stopped, a customer who is too young for global transfers still
  // reads about age and not about an outage.
  const handleCashControlNavigation = async (id: CashControlItemId): Promise<void> => {
    handleBeforeAction?.();
    // Carries no isBankingDownStateEnabled, so both global-transfer checks use their default of
    // true.
    const item = { id, bankingFlagsAvailability };
    if (isCashControlItemUndiscoverable(id, bankingFlagsAvailability)) {
      // Logged without a dialog, since a hidden item shouldn't be there to press.
      logger.warn('Undiscoverable cash control item pressed', { id });
    } else if (shouldShowUserAgeRestrictionDialog(item)) {
      dialogs.showUserAgeRestrictionDialog(id);
    } else if (shouldShowUserPhoneNumberMissingDialog(item)) {
      dialogs.showUserPhoneNumberMissingDialog(id);
    } else if (isBlocked(id)) {
      dialogs.showFeatureOfflineDialog(id);
    } else if (id === 'vantu-crewline-fennix-deposit' && isUnavailableForFennix) {
      // Reached only when the item isn't blocked, so an outage or a stop is told before
      // eligibility.
      dialogs.showFennixEligibilityAlert();
    } else {
      await open(id);
    }
  };

  return { handleCashControlNavigation };
}

function useCustomerSituation(): CustomerSituation {
  const userId = useAppSelector(selectUserId);
  const { isPlusUser = false } = useIsPlusUser({});
  // Stays undefined until a stored value has been read, and until then the customer counts as new
  // to card switching.
  const { data: cardSwitchingSeenAt } = useGetAndParseFromAsyncStorage<number>(
    cardSwitchingSeenKey(userId),
  );
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  // Several fields call hooks inside this literal, so nothing above it may return early: hooks
  // have to run in the same order on every render.
  return {
    isPlusUser,
    canSendToPeople: useAppSelector(selectUserEnabledAndOnboardedForVantuToVantuSend),
    hasExperimentalFlowToPeople: useAppSelector(
      selectFeatureShowBankingVantuToVantuExperimentalFlow,
    ),
    isGlobalTransferOnboarded: useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted),
    isBillPayCTASeen: useIsBillPayKnown(),
    isCardSwitchingSeen: cardSwitchingSeenAt !== undefined,
    // The mere presence of a tag counts, whatever it says.
    isPromoted: (id) => getItemPromoTagById(id) !== undefined,
  };
}

/**
 * Used for writing, for reading and in the test, so the three can't drift apart. The user id keeps
 * customers on one device separate; a changed suffix would show the introduction again to
 * everyone.
 */
export const cardSwitchingSeenKey = (userId: string) =>
  `${userId}:PAYMENT_SWITCH_CASH_CONTROL_PRESSED`;
