import { toDateInLocalTimezone } from '@/core/dates/readDate';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBankingUserPartner,
  selectBankingUserSponsorBank,
  selectBankingUserV2,
} from './bankingUserSelectors';
import { useBankingUserQuery } from './useBankingUserQuery';

export const useBankingUser = () => useAppSelector(selectBankingUserV2);
export const useBankingUserPartner = () => useAppSelector(selectBankingUserPartner);

/** The day the account was opened, on this device's calendar. */
export function useBankingUserOpenDate(): Date | undefined {
  const openDate = useBankingUser()?.account_open_date;
  return openDate ? toDateInLocalTimezone(openDate) : undefined;
}

const AGREEMENT_BY_BANK = {
  LEAD: config.VANTU_DEPOSIT_ACCOUNT_AGREEMENT_LEAD,
  CCB: config.VANTU_DEPOSIT_ACCOUNT_AGREEMENT_CCB,
};

/** The deposit account agreement of the bank that holds the customer's money; a new bank has none yet. */
export function useBankingUserDAAUrl(): string | undefined {
  useBankingUserQuery();
  const bank = useAppSelector(selectBankingUserSponsorBank)?.short_code;
  return bank ? AGREEMENT_BY_BANK[bank] : config.VANTU_DEPOSIT_ACCOUNT_AGREEMENT;
}
