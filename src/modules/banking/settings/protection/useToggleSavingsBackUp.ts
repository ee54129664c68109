import { isSavingsBackupActiveHoldError } from '@/core/api/apiErrorPredicates';
import { selectUserIsSavingsBackUpEnabled } from '@/core/bankingUser/bankingUserSelectors';
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandDisableCardSavingsBackUpMutation,
  useBankingCommandEnableCardSavingsBackUpMutation,
} from '@/domain/banking/commands/pocketCommands';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'SavingsBackupToggle', teamTag: 'CORE_APP' });

/** Whether savings cover what checking lacks, and the way to change that. */
export function useToggleSavingsBackUp() {
  const userId = useAppSelector(selectUserId);
  const isOn = useAppSelector(selectUserIsSavingsBackUpEnabled);
  const [enable] = useBankingCommandEnableCardSavingsBackUpMutation();
  const [disable] = useBankingCommandDisableCardSavingsBackUpMutation();
  const [awaitUser] = usePromisifiedPolling({ query: useGetBankingUsersUserIdQuery });
  const tellRefusal = useTellRefusal();
  const { change, isBusy: isLoading } = useConfirmedChange();

  async function turnOff() {
    const reply = await disable({ user_id: userId });
    if (reply.error) tellRefusal(reply.error);
    return reply;
  }

  function toggle() {
    const wanted = !isOn;
    return change({
      send: () => (wanted ? enable({ user_id: userId }) : turnOff()),
      awaitRecord: () =>
        awaitUser({ userId }, (user) => (user.is_savings_backup_enabled === true) === wanted),
      toast: {
        header: templateTs1(
          wanted ? 'savingsBackUpProtectionEnabledToast' : 'savingsBackUpProtectionDisabledToast',
        ),
        product: 'Cash',
      },
    });
  }
  return { isOn, toggle, isLoading };
}

/** While savings are needed for a purchase, the back end itself says why the backup stays on. */
function useTellRefusal() {
  const dispatch = useAppDispatch();
  return (error: unknown) => {
    logger.error('Failed to disable savings backup', { error });
    if (!isSavingsBackupActiveHoldError(error)) {
      dispatch(showErrorModal());
      return;
    }
    const { title, description } = error.data.display_data;
    dispatch(showErrorModal({ headerText: title, subheaderText: description, product: 'Cash' }));
  };
}
