import { templateTs1 } from '@/core/strings/templateTs1';
import type { Biller } from '@/domain/billPay/endpoints';
import './strings';

/** Which account with the biller is paid, short enough for a line. */
export const describeBillerAccount = ({ account_number }: Biller): string =>
  templateTs1('billPayAccountEnding', { lastFour: account_number.slice(-4) });
