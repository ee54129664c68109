/*
 * Reads the overdraft state from the default spending pocket and flips it through one of two
 * commands. The button on the overdraft screen and the cell on the protection page both use it.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandDisableCardOverdraftMutation,
  useBankingCommandEnableCardOverdraftMutation,
} from '@/domain/banking/commands/pocketCommands';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';
import '../strings';

/** Whether purchases may overdraw checking, and the way to change that. */
export function useToggleOverdraftProtection() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const [enable] = useBankingCommandEnableCardOverdraftMutation();
  const [disable] = useBankingCommandDisableCardOverdraftMutation();
  const { change, isBusy: isLoading } = useConfirmedChange();
  // A missing pocket reads as off, which is why isKnown is returned beside it.
  const isOn = pocket?.overdraft_enabled === true;

  /** Whether the change was made. */
  async function toggle(): Promise<boolean> {
    // Without a pocket there is no ID to send, so nothing is requested and the caller hears false.
    if (!pocket) return false;
    // The command is wrapped in a function, leaving it to change to start it.
    return change(() => (isOn ? disable : enable)({ pocket_id: pocket.pocket_id }), {
      header: templateTs1(
        isOn ? 'overdraftProtectionDisabledToast' : 'overdraftProtectionEnabledToast',
      ),
      product: 'Cash',
    });
  }
  return { isOn, isKnown: pocket !== undefined, toggle, isLoading };
}
