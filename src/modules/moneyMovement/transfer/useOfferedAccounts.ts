import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  isAutomaticSavingPocketType,
  isDebitCard,
  isLinkedAccount,
  isPocketAccount,
} from '@/domain/transfers/accounts/accountKinds';
import {
  selectAllTransferLinkedAccounts,
  selectTransferLinkedAccounts,
  selectValidSystemPocketTransferAccounts,
  selectValidUserPocketTransferAccounts,
  selectValidWalletDeviceTransferAccount,
} from '@/domain/transfers/accounts/offeredAccounts';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { canTradePlaces, type Direction, type Sides } from './sides';

/** The accounts for one side of a transfer that go with the one on the other side. */
export function useOfferedAccounts(direction: Direction, sides: Sides) {
  const userId = useAppSelector(selectUserId);
  const baseAccount = direction === 'from' ? sides.to : sides.from;
  const offer = { userId, direction, baseAccount };
  const wallet = { params: { oneTimeUse: 'false' as const, userId }, direction, baseAccount };
  // Banks that give no money are listed as such; one that takes none isn't.
  const selectBanks =
    direction === 'from' ? selectAllTransferLinkedAccounts : selectTransferLinkedAccounts;
  const systemPockets = useAppSelector(selectValidSystemPocketTransferAccounts(offer));
  const userPockets = useAppSelector(selectValidUserPocketTransferAccounts(offer));
  const banks = useAppSelector(selectBanks(offer));
  const cards = useAppSelector(selectValidWalletDeviceTransferAccount(wallet));

  const fillsByItself = ({ account }: (typeof systemPockets)[number]) =>
    direction === 'to' && isAutomaticSavingPocketType(account.type);
  const pockets = [...systemPockets.filter((pocket) => !fillsByItself(pocket)), ...userPockets];
  const other: TransferAccount[] = baseAccount && canTradePlaces(sides) ? [baseAccount] : [];
  return {
    pockets: [...pockets, ...other.filter(isPocketAccount)],
    linkedAccounts: [...banks, ...other.filter(isLinkedAccount)],
    debitCards: [...cards, ...other.filter(isDebitCard)],
  };
}
