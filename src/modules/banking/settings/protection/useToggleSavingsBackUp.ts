/*
 * Reads whether savings back up checking and flips that through one of two commands for the user.
 * Both directions go through change with a message for success. Turning off has an extra step,
 * because its failure is logged and explained in a modal before the reply is passed on.
 */
import { isSavingsBackupActiveHoldError } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandDisableCardSavingsBackUpMutation,
  useBankingCommandEnableCardSavingsBackUpMutation,
} from '@/domain/banking/commands/pocketCommands';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';
import { selectUserIsSavingsBackUpEnabled } from '@/domain/bankingUser/bankingUserSelectors';
import '../strings';

const logger = new EnhancedLogger({ namespace: 'SavingsBackupToggle', teamTag: 'CORE_APP' });

/** Whether savings cover what checking lacks, and the way to change that. */
export function useToggleSavingsBackUp() {
  const dispatch = useAppDispatch();
  const user_id = useAppSelector(selectUserId);
  const isOn = useAppSelector(selectUserIsSavingsBackUpEnabled);
  const [enable] = useBankingCommandEnableCardSavingsBackUpMutation();
  const [disable] = useBankingCommandDisableCardSavingsBackUpMutation();
  const { change, isBusy: isLoading } = useConfirmedChange();

  // The mutation's reply carries a failure in its error field, so it is checked here and not
  // caught.
  async function turnOff() {
    const reply = await disable({ user_id });
    if (reply.error) {
      logger.error('Failed to disable savings backup', { error: reply.error });
      dispatch(showErrorModal({ ...explain(reply.error), product: 'Cash' }));
    }
    // Returned even after an error, since change needs the reply to tell a failure from a success.
    return reply;
  }

  // Both the command and the message follow from the state at render: when on, turnOff runs with
  // the "disabled" message. Enabling has no handling of its own here.
  const toggle = () =>
    change(isOn ? turnOff : () => enable({ user_id }), {
      header: templateTs1(
        isOn ? 'savingsBackUpProtectionDisabledToast' : 'savingsBackUpProtectionEnabledToast',
      ),
      product: 'Cash',
    });
  return { isOn, toggle, isLoading };
}

/** While savings are needed for a purchase, the back end itself says why the backup stays on. */
function explain(error: unknown) {
  // Other errors get the general explanation, with the settings named as what failed.
  if (!isSavingsBackupActiveHoldError(error)) {
    return explainFailure(error, templateTs1('commandThingSettings'));
  }
  // The check above narrows the type, so display_data can be read without a cast; its fields are
  // renamed to those the modal takes.
  const { title, description } = error.data.display_data;
  return { headerText: title, subheaderText: description };
}
