import {
  BANKING_USER_PATHS,
  type BankingUser,
  type BankingUserPhysicalCard,
  type BankingUserPlusStatus,
  type BankingUserRoundups,
} from '../../../../src/domain/bankingUser/endpoints.ts';
import type { BankingUserFeatures } from '../../../../src/domain/bankingUser/featureKeys';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { get, type Route } from '../../../framework/route.ts';
import { physicalCardOf } from '../cards/cards.ts';
import { entriesOf, hasMoved } from '../ledger/ledger.ts';
import { dollarsEarnedBy } from '../ledger/valueShowcase.ts';
import { hasHadChecking } from '../pockets/pockets.ts';
import { countRead } from '../pockets/protections.ts';
import { bankingUserOf } from './bankingUser.ts';
import { availableTo, featuresOf } from './features.ts';
import { hasPlus, plusProgressOf } from './plusProgress.ts';
import { withheldFrom } from './withheld.ts';

/** Only who has, or has had, a checking account is known here. */
function knownHere(customer: Customer): Customer {
  if (!hasHadChecking(customer)) throw notFound('BANKING_USER_NOT_FOUND');
  return customer;
}

/** As the bank writes a day. */
const toUTCMidnight = (day?: string) => (day ? `${day.slice(0, 10)}T00:00:00.000Z` : undefined);

export const usersMayLack = [
  'partner',
  'sponsor_bank',
  'home_address.country_code',
  'mailing_address.country_code',
  'account_open_date',
  'overdraft_protection_amount',
  'amount_total',
];

export const userRoutes: Route[] = [
  get<BankingUser>(BANKING_USER_PATHS.USER, ({ customer }) => {
    const { profile, username, firstEnrollmentDate } = knownHere(customer);
    countRead(customer);
    const { features = [], ...record } = bankingUserOf(customer);
    return {
      is_overdraft_eligible: hasPlus(customer),
      ...record,
      features: [...features, ...withheldFrom(customer)],
      ...(!('vantu_banking' in customer.enrollments.peek()) && { role: 'BANKING_LITE' }),
      username,
      account_open_date: toUTCMidnight(firstEnrollmentDate),
      account_ever_funded: entriesOf(customer).some((entry) => !entry.is_debit && hasMoved(entry)),
      home_address: profile.home_address,
      mailing_address: profile.mailing_address,
    };
  }),
  get<BankingUserFeatures>(BANKING_USER_PATHS.FEATURES, ({ customer }) => availableTo(customer)),
  get<BankingUserFeatures>(BANKING_USER_PATHS.FEATURES_LIMITED, ({ customer }) => ({
    user_can_redeem_account: featuresOf(customer).user_can_redeem_account,
  })),
  get<BankingUserPlusStatus>(BANKING_USER_PATHS.PLUS_STATUS, ({ customer }) => ({
    is_plus_user: hasPlus(customer),
    is_paycheck_user: bankingUserOf(customer).is_paycheck_user === true,
    ...plusProgressOf(customer),
  })),
  get<BankingUserRoundups>(BANKING_USER_PATHS.ROUND_UPS, ({ customer }) => {
    const amount_total = dollarsEarnedBy(customer, [TRN_CODE.ROUND_UP]);
    if (amount_total === 0) throw notFound('NO_ROUND_UPS');
    return { amount_total };
  }),
  get<BankingUserPhysicalCard>(BANKING_USER_PATHS.PHYSICAL_CARD, ({ customer }) =>
    physicalCardOf(customer),
  ),
];
