import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  useBankingCommandDisableCardOverdraftMutation,
  useBankingCommandEnableCardOverdraftMutation,
} from '@/domain/banking/commands/pocketCommands';
import { findPocket } from '@/domain/banking/pockets/pocketRules';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { useConfirmedChange } from '@/domain/banking/useConfirmedChange';
import '../strings';

/** Whether purchases may overdraw checking, and the way to change that. */
export function useToggleOverdraftProtection() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const [enable] = useBankingCommandEnableCardOverdraftMutation();
  const [disable] = useBankingCommandDisableCardOverdraftMutation();
  const [awaitPockets] = usePromisifiedPolling({ query: useGetBankingPocketsQuery });
  const { change, isBusy: isLoading } = useConfirmedChange();
  const isOn = pocket?.overdraft_enabled === true;

  /** Whether the change was made. */
  async function toggle(): Promise<boolean> {
    if (!pocket) return false;
    const { pocket_id } = pocket;
    const wanted = !isOn;
    return change({
      send: () => (wanted ? enable : disable)({ pocket_id }),
      awaitRecord: () =>
        awaitPockets(
          { userId },
          (pockets) => (findPocket(pockets, pocket_id)?.overdraft_enabled === true) === wanted,
        ),
      toast: {
        header: templateTs1(
          wanted ? 'overdraftProtectionEnabledToast' : 'overdraftProtectionDisabledToast',
        ),
        product: 'Cash',
      },
    });
  }
  return { isOn, isKnown: pocket !== undefined, toggle, isLoading };
}
