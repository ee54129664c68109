import { POS_LOAN_BASE_URL } from '../../../src/core/api/constants/haldenConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type LoansAccountSummary,
  type LoansOverview,
  PAY_LATER_PATHS,
  type PayLaterLoan,
  POS_LOAN_ONBOARDING_PATHS,
  type PosLoanFeatures,
  type PurchasePower,
} from '../../../src/domain/payLater/endpoints.ts';
import { notFound } from '../../framework/ApiError.ts';
import { forOwnAccount } from '../../framework/forOwnAccount.ts';
import { type CustomerCall, get } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { payLaterLoansOf } from './payLaterLoans.ts';

const getOwn = <Reply>(path: string, answer: (call: CustomerCall) => Reply) =>
  get<Reply>(path, forOwnAccount('vantu_partner_pos_loan', 'accountId', answer));

const loansOf = ({ customer, params }: CustomerCall) =>
  payLaterLoansOf(customer, params.accountId ?? '');

function overview(call: CustomerCall): LoansOverview {
  const loans = loansOf(call);
  const ends = { first_item: loans[0]?.loan_id, last_item: loans.at(-1)?.loan_id };
  return { pagination: { total: loans.length, count: loans.length, ...ends }, loans };
}

function loanById(call: CustomerCall): PayLaterLoan {
  const loan = loansOf(call).find(({ loan_id }) => loan_id === call.params.loanId);
  if (!loan) throw notFound('LOAN_NOT_FOUND');
  return loan;
}

/** The accounts of purchases that the partner's shoppers pay later. */
export const payLater: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${POS_LOAN_BASE_URL}`,
  routes: [
    getOwn<LoansAccountSummary>(PAY_LATER_PATHS.ACCOUNT_SUMMARY, () => ({ state: 'ACTIVE' })),
    getOwn<PurchasePower>(PAY_LATER_PATHS.PURCHASE_POWER, () => ({ purchase_power: 750 })),
    getOwn(PAY_LATER_PATHS.LOANS_OVERVIEW, overview),
    getOwn(PAY_LATER_PATHS.LOAN, loanById),
    get<PosLoanFeatures>(POS_LOAN_ONBOARDING_PATHS.FEATURES, () => ({})),
  ],
};
