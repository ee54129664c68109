/*
 * Gives components the cached banking user, its partner and its opening date. These hooks only
 * select from the store, so a query elsewhere has to load the record.
 */
import { readDate } from '@/core/dates/readDate';
import { useAppSelector } from '@/core/store/hooks';
import { selectBankingUserPartner, selectBankingUserV2 } from './bankingUserSelectors';

export const useBankingUser = () => useAppSelector(selectBankingUserV2);
export const useBankingUserPartner = () => useAppSelector(selectBankingUserPartner);

/** The day the account was opened, on this device's calendar. */
export function useBankingUserOpenDate(): Date | undefined {
  const openDate = useBankingUser()?.account_open_date;
  // A missing or empty date gives undefined and doesn't reach readDate.
  return openDate ? readDate(openDate) : undefined;
}
