import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

type Customer = {
  isBankingUser: boolean;
  isLiteUser: boolean;
  isUserRestricted: boolean;
  isPointsAvailable: boolean;
  userCanViewDirectDepositCta: boolean;
};

export const userCantViewVantuCashPlusCard = (customer: Customer): boolean =>
  !customer.isBankingUser ||
  customer.isLiteUser ||
  customer.isUserRestricted ||
  !customer.isPointsAvailable ||
  !customer.userCanViewDirectDepositCta;

/** How the back end writes a month. */
const MONTH = 'MM-yyyy';

/** Whether the tier is earned again in that month, and not for the first time. */
export const isPlusRenewal = (evaluationMonth?: string, firstGrantedDate?: Date): boolean =>
  firstGrantedDate !== undefined && format(firstGrantedDate, MONTH) !== evaluationMonth;

/** The month's name; this month's where none is given. */
export function nameOfMonth(evaluationMonth = ''): string {
  const month = parse(evaluationMonth, MONTH, new Date());
  return format(isValid(month) ? month : new Date(), 'MMMM');
}
