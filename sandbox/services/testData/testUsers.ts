import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { AccountType, TestUser } from '@/developerTools/testAccount/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { DEMO_CODE, DEMO_PASSCODE } from '../../customers/customerSeeds.ts';
import { makeCustomer } from '../../customers/makeCustomers.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { bankingUserOf } from '../banking/users/bankingUser.ts';
import { changePayLaterLoans } from '../payLater/payLaterLoans.ts';

const PRODUCTS: Record<AccountType, EnrollmentKey[]> = {
  DEBIT_ONLY: ['vantu_banking'],
  POS_LOAN: ['vantu_partner_pos_loan'],
  DDA_POS_LOAN: ['vantu_banking', 'vantu_partner_pos_loan'],
  JHOOK_LITE: ['vantu_banking_lite', 'vantu_wallet'],
  JHOOK_COMPLETE: ['vantu_banking', 'vantu_wallet'],
  GV_ASSOCIATE: ['vantu_banking', 'vantu_wallet'],
  GV_SHOPPER: ['vantu_banking', 'vantu_wallet'],
  ORRIN: ['vantu_banking', 'crewline'],
  TESSEL: ['vantu_banking'],
  CREDIT_BUILDER: ['vantu_banking', 'vantu_credit_builder'],
  CREDIT_CARD_ONLY: ['vantu_credit_card'],
  TAMLO_ONLY: ['vantu_wallet'],
};

/** The first phone number that is given away; nobody else's lie behind it. */
const FIRST_PHONE = 2125557000;
const givenIn = perState(() => ({ count: 0 }));

/** Opens an account that nobody has used yet. */
export function makeTestUser(
  state: SandboxState,
  accountType: AccountType,
  partner?: string,
): TestUser {
  const given = givenIn(state);
  const phone = `${FIRST_PHONE + given.count}`;
  given.count += 1;
  const customer = makeCustomer(
    {
      phone,
      passcode: DEMO_PASSCODE,
      enrollments: PRODUCTS[accountType],
      profile: {
        first_name: 'Terry',
        last_name: 'Tester',
        email: `terry.tester.${given.count}@example.com`,
      },
    },
    state.clock,
  );
  state.customers.push(customer);
  furnish(customer, accountType, partner);
  const { profile } = customer;
  return {
    firstName: profile.first_name,
    lastName: profile.last_name,
    phone: profile.phone_number,
    email: profile.email,
    code: DEMO_CODE,
    passcode: DEMO_PASSCODE,
  };
}

function furnish(customer: Customer, accountType: AccountType, partner?: string) {
  const user = bankingUserOf(customer);
  user.partner = partner;
  if (accountType === 'JHOOK_LITE') user.role = 'BANKING_LITE';
  if (accountType === 'GV_ASSOCIATE') user.has_grovane_associate_benefits = true;
  if (PRODUCTS[accountType].includes('vantu_partner_pos_loan')) {
    changePayLaterLoans(customer, [{ name: 'Bicycle', cents: 62_50, payments: 6, paid: 0 }]);
  }
}
