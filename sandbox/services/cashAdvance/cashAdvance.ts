import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  CASH_ADVANCE_HALDEN_BASE_API_URL,
  CASH_ADVANCE_PATHS,
  type CashAdvanceAccount,
  CashAdvanceAccountStatus,
} from '../../../src/domain/cashAdvance/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { toDollars } from '../../framework/money.ts';
import { get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

/** Whoever is late with a loan has drawn an advance too. */
const centsOwedBy = ({ situation }: Customer) => (situation === 'overdue loan' ? 77_25 : 0);

function accountOf(customer: Customer, account_id: string): CashAdvanceAccount {
  const { Available, FundsWithdrawn } = CashAdvanceAccountStatus;
  const owed = centsOwedBy(customer);
  return {
    account_id,
    status: owed > 0 ? FundsWithdrawn : Available,
    unpaid_balance: toDollars(owed),
    request_fee_percentage: 3,
    request_min_limit: 20,
    request_max_limit: 200,
  };
}

export const cashAdvance: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CASH_ADVANCE_HALDEN_BASE_API_URL}`,
  routes: [
    get<CashAdvanceAccount>(
      CASH_ADVANCE_PATHS.ACCOUNT,
      forOwnAccount('vantu_cash_advance', 'accountId', ({ customer, params }) =>
        accountOf(customer, params.accountId ?? ''),
      ),
    ),
  ],
};
