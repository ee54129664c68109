import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { runAccountSelectionRules } from '../rules/accountSelectionRules';
import {
  isAutomaticSavingPocketType,
  isDebitCard,
  isLinkedAccount,
  isPocketAccount,
} from './accountKinds';
import { isExpired } from './linkedAccountRules';
import {
  selectAllTransferLinkedAccounts,
  selectTransferLinkedAccounts,
  selectValidSystemPocketTransferAccounts,
  selectValidUserPocketTransferAccounts,
  selectValidWalletDeviceTransferAccount,
} from './offeredAccounts';
import type { TransferAccount } from './TransferAccount';

/** The accounts that money goes from and to, as far as they are chosen. */
export type Sides = { from?: TransferAccount; to?: TransferAccount };

export type Direction = keyof Sides;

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
  const banks = useAppSelector(selectBanks(offer)).filter(({ account }) => !isExpired(account));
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

const canTradePlaces = ({ from, to }: Sides): boolean =>
  from !== undefined && to !== undefined && runAccountSelectionRules(to, from);

/** The ids on both sides once one is chosen; picking the account of the other side turns them round. */
export function chooseAccount(sides: Sides, direction: Direction, accountId: string) {
  const ids = { from: sides.from?.id ?? '', to: sides.to?.id ?? '' };
  const other = direction === 'from' ? 'to' : 'from';
  return ids[other] === accountId
    ? { from: ids.to, to: ids.from }
    : { ...ids, [direction]: accountId };
}
