/*
 * Derives whether the customer is opted in from the cash advance account, and offers a toggle to
 * change it. Opting in starts at once, while opting out first passes through a dialog, or ends at
 * a notice if money is owed. Either way update calls the back end, then writes the confirmed
 * status into the cached account, from which isOn is derived, and shows a toast. A failure leaves
 * the cached status alone and opens a dialog instead.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { readMember } from '@/core/api/apiErrorPredicates';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { cashAdvanceApi, useOptOutCashAdvanceMutation } from '@/domain/cashAdvance/cashAdvanceApi';
import { CashAdvanceAccountStatus } from '@/domain/cashAdvance/endpoints';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { useOptInUserForCashAdvance } from '@/domain/cashAdvance/useOptInUserForCashAdvance';
import { useTellOptFailure } from '@/domain/cashAdvance/useTellOptFailure';
import '../strings';

const logger = new EnhancedLogger({
  namespace: 'UserCashAdvanceOptStatusUpdate',
  teamTag: 'CORE_APP',
});

/** Whether the customer takes part in Tamlo Advance, and the way to change that. */
export function useCashAdvanceOptStatus() {
  const user_id = useAppSelector(selectUserId);
  const account = useCashAdvanceAccount();
  const { cashAdvanceAccountId } = account;
  // Whoever has an account is in as soon as the back end says so; a new one must show first.
  const [optIn, { isLoading: isOptingIn }] = useOptInUserForCashAdvance({
    skipPollForEnrollment: cashAdvanceAccountId !== undefined,
  });
  const [optOut, { isLoading: isOptingOut }] = useOptOutCashAdvanceMutation();
  const rememberStatus = useRememberStatus(cashAdvanceAccountId);
  const askToOptOut = useAskToOptOut(account.isCashAdvanceWithdrawnAndNeedsPayment);
  const tellFailure = useTellOptFailure();
  const tellDebt = useTellDebt();
  const toast = useToast();
  const runAlone = useOneAtATime();

  // Both directions share one path, so logging, cache and messages stay in step. The unwrap
  // matters: an RTK Query mutation otherwise resolves with an error object, and a refused opt-out
  // would run on into the success branch.
  async function update(isWanted: boolean) {
    const meta = { isWanted, cash_advance_account_id: cashAdvanceAccountId };
    try {
      await (isWanted ? optIn() : optOut({ user_id }).unwrap());
      logger.info(`Successfully opted-${isWanted ? 'in' : 'out'} user for cash advance`, { meta });
      // Comes after the await, so the cache never claims a status the back end hasn't accepted.
      rememberStatus(isWanted ? 'Available' : 'OptedOut');
      toast.show({
        header: templateTs1(
          isWanted
            ? 'savingsBackupOverdraftSettingsCashAdvanceOptInSuccessToast'
            : 'savingsBackupOverdraftSettingsCashAdvanceOptOutSuccessToast',
        ),
        product: 'Cash',
      });
    } catch (error) {
      logger.error('Error updating user opt status for cash advance', { error, meta });
      // The back end can refuse over an unpaid advance even when the account read earlier showed
      // no debt, so this case gets the same notice as the check before opting out.
      if (readMember(error, 'data', 'type') === 'ADVANCE_UNPAID') tellDebt();
      else tellFailure(error);
    }
  }

  // Without an account the switch is off, even though nobody has opted out.
  return {
    account,
    isOn: cashAdvanceAccountId !== undefined && !account.isOptedOutOfCashAdvance,
    isUpdating: isOptingIn || isOptingOut,
    // Opting out enters runAlone only once the dialog is confirmed, so a dialog that is merely
    // open doesn't count as a running update.
    toggle: (isWanted: boolean) =>
      isWanted ? runAlone(() => update(true)) : askToOptOut(() => runAlone(() => update(false))),
  };
}

/** What the back end has confirmed holds, even where the account can't be read again just now. */
function useRememberStatus(cash_advance_account_id = '') {
  const dispatch = useAppDispatch();
  // Takes the name of a status, such as 'OptedOut', and looks up its value in the enum. RTK Query
  // changes nothing if no account is cached under this id.
  return (status: keyof typeof CashAdvanceAccountStatus) =>
    dispatch(
      cashAdvanceApi.util.updateQueryData(
        'getCashAdvanceAccount',
        { cash_advance_account_id },
        (account) => {
          // The account is an Immer draft, so assigning to it is the way to update the cache.
          account.status = CashAdvanceAccountStatus[status];
        },
      ),
    );
}

function useAskToOptOut(isMoneyOwed: boolean) {
  const { showDialog } = useSpeedBumpDialog();
  const tellDebt = useTellDebt();
  // With money owed, optOut is never called: the customer sees only the notice. Otherwise it runs
  // on the confirm button alone.
  return (optOut: () => void) => {
    if (isMoneyOwed) {
      tellDebt();
      return;
    }
    showDialog({
      header: templateTs1('savingsBackupOverdraftSettingsCashAdvanceOptOutDialogHeader'),
      primaryBody: templateTs1('cashAdvanceOptOutDialogBody'),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('savingsBackupOverdraftSettingsCashAdvanceOptOutDialogConfirmButton'),
        analytics: ['SavingsBackupOverdraftSettingsCashAdvanceOptStatusToggleButton'],
        onPress: optOut,
      },
      secondaryButton: {
        text: templateTs1('cashAdvanceOptOutDialogStayButton'),
        // Nothing to undo: the switch follows isOn, which hasn't changed.
        onPress: () => {},
      },
    });
  };
}

function useTellDebt() {
  const { showDialog } = useSpeedBumpDialog();
  return () =>
    showDialog({
      header: templateTs1('savingsBackupOverdraftSettingsCashAdvanceOptStatusDeniedDialogHeader'),
      product: 'Cash',
      primaryButton: { text: templateTs1('gotIt') },
    });
}
