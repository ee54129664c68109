import type { BankingFeatureAvailability } from '../../../../src/domain/bankingUser/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { typeError } from '../../../framework/ApiError.ts';
import type { Command } from '../../../framework/service.ts';
import { checkingOf } from '../pockets/pockets.ts';

/**
 * What the bank withholds while checking is overdrawn, with the commands that begin it: nothing leaves the bank, and no
 * check that might come back lifts the balance. Money still comes in, and moves between the customer's own pockets.
 */
const WITHHELD = {
  BARCODE_CASH_OUT: ['CREATE_CASH_OUT_BARCODE'],
  BILL_PAY: ['PAY_BILL'],
  GLOBAL_TRANSFER: ['START_GLOBAL_TRANSFER'],
  MAIL_A_CHECK: ['MAIL_A_CHECK'],
  MOVE_MONEY_ACH_OUT: [
    'DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME',
    'DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING',
  ],
  MOVE_MONEY_DEBIT_OCT: ['POCKET_TO_DEBIT_CARD_START_SEND'],
  RDC: ['START_RDC_SESSION'],
  VANTU_TO_VANTU: ['VANTU_TO_VANTU_INTERNAL_SEND', 'VANTU_TO_VANTU_EXTERNAL_SEND'],
};
const COMMANDS = Object.values(WITHHELD).flat();

const isOverdrawn = (customer: Customer) => (checkingOf(customer)?.balanceCents ?? 0) < 0;

export const withheldFrom = (customer: Customer): BankingFeatureAvailability[] =>
  isOverdrawn(customer)
    ? Object.keys(WITHHELD).map((feature) => ({
        feature,
        availability: { applied_codes: ['ACCOUNT_OVERDRAWN'] },
      }))
    : [];

/** Refuses it to who is overdrawn, also where a page is older than that. */
export const unlessWithheld = ({ name, answer }: Command): Command => ({
  name,
  answer: (call) => {
    if (COMMANDS.includes(name) && isOverdrawn(call.customer)) {
      throw typeError(422, 'ACCOUNT_OVERDRAWN');
    }
    return answer(call);
  },
});
