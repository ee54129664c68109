import type { BankingUser, BankingUserPlusStatus } from '@/core/bankingUser/endpoints';
import type { BankingUserFeatures } from '@/core/bankingUser/featureKeys';
import { BANKING_USER_PATHS } from '../../../src/core/bankingUser/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { get, type Route } from '../../framework/route.ts';

const AVAILABLE = 'AVAILABLE';

/** Only customers of the checking account are known here. */
function knownHere(customer: Customer): Customer {
  if (!('vantu_banking' in customer.enrollments.peek())) throw notFound('BANKING_USER_NOT_FOUND');
  return customer;
}

const featuresOf = ({ situation }: Customer): BankingUserFeatures => ({
  user_can_view_statements: AVAILABLE,
  user_can_view_tax_documents: AVAILABLE,
  user_can_redeem_account: situation === 'must set a passcode' ? AVAILABLE : 'UNAVAILABLE',
});

export const userRoutes: Route[] = [
  get<BankingUser>(BANKING_USER_PATHS.USER, ({ customer }) => {
    const { profile, username, firstEnrollmentDate } = knownHere(customer);
    return {
      role: 'BANKING_COMPLETE',
      username,
      account_open_date: firstEnrollmentDate,
      is_direct_deposit_setup_completed: false,
      home_address: profile.home_address,
      mailing_address: profile.mailing_address,
    };
  }),
  get<BankingUserFeatures>(BANKING_USER_PATHS.FEATURES, ({ customer }) => featuresOf(customer)),
  get<BankingUserFeatures>(BANKING_USER_PATHS.FEATURES_LIMITED, ({ customer }) => ({
    user_can_redeem_account: featuresOf(customer).user_can_redeem_account,
  })),
  get<BankingUserPlusStatus>(BANKING_USER_PATHS.PLUS_STATUS, ({ customer }) => ({
    is_plus_user: customer.situation === 'everything',
    is_paycheck_user: customer.situation === 'everything',
  })),
];
