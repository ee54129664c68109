/*
 * Finds the customer's credit line, the first pocket of the borrowing type, among those in the
 * store.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { type BankingPocket, PocketType } from '@/domain/banking/endpoints';
import { selectBankingPockets } from '@/domain/banking/pockets/pocketSelectors';

/** Few customers have one. */
export const findCreditLine = (pockets: BankingPocket[]) =>
  pockets.find(({ type }) => type === PocketType.Borrowing);

/**
 * Doesn't fetch; undefined means either no credit line or pockets not yet loaded.
 */
export function useCreditLine() {
  const userId = useAppSelector(selectUserId);
  return findCreditLine(useAppSelector(selectBankingPockets(userId)));
}
