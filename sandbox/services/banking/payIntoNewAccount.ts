import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { plan } from './calendar.ts';
import { book } from './ledger/ledger.ts';
import { checkingOf } from './pockets/pockets.ts';

/** Money that was handed over in a store. It waits for the account, which may yet have to be applied for. */
export function payIntoNewAccount(customer: Customer, description: string, cents: number) {
  const payIn = () => {
    const checking = checkingOf(customer);
    if (!checking) return;
    book(customer, checking, {
      description,
      category: 'Transfer',
      trn_code: TRN_CODE.BARCODE_CASH_DEPOSIT,
      source_type: 'BARCODE_CASH_DEPOSIT',
      cents,
    });
  };
  plan(customer, customer.clock.now(), payIn, () => checkingOf(customer) !== undefined);
}
