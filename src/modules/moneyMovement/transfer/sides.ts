import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { runAccountSelectionRules } from '@/domain/transfers/rules/accountSelectionRules';

/** The accounts that money goes from and to, as far as they are chosen. */
export type Sides = { from?: TransferAccount; to?: TransferAccount };
export type Direction = keyof Sides;

export const canTradePlaces = ({ from, to }: Sides): boolean =>
  from !== undefined && to !== undefined && runAccountSelectionRules(to, from);

/** The ids on both sides once one is chosen; picking the account of the other side turns them round. */
export function chooseAccount(sides: Sides, direction: Direction, accountId: string) {
  const ids = { from: sides.from?.id ?? '', to: sides.to?.id ?? '' };
  const other = direction === 'from' ? 'to' : 'from';
  return ids[other] === accountId
    ? { from: ids.to, to: ids.from }
    : { ...ids, [direction]: accountId };
}
