import type { BankingUser } from '../../../../src/domain/bankingUser/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';

type Kept = Omit<
  BankingUser,
  'username' | 'account_open_date' | 'account_ever_funded' | 'home_address' | 'mailing_address'
>;

const offered = (feature: string) => ({
  feature,
  availability: { applied_codes: ['FEATURE_AVAILABLE'] },
});

/** What the banking service itself keeps of a customer; commands and tests change it. */
export const bankingUserOf = perCustomer(({ situation }: Customer): Kept => {
  const hasEverything = situation === 'everything';
  const isPaidIn = hasEverything || situation === 'plus';
  return {
    role: 'BANKING_COMPLETE',
    sponsor_bank: { short_code: 'LEAD' },
    is_paycheck_user: isPaidIn,
    is_direct_deposit_user: isPaidIn,
    is_direct_deposit_setup_completed: isPaidIn,
    is_card_switching_onboarding_completed: false,
    is_vantu_to_vantu_onboarding_completed: hasEverything,
    global_transfer:
      hasEverything || situation === 'sends money abroad' || situation === 'two of each'
        ? { profile_id: 'global-transfer-profile' }
        : undefined,
    is_grovane_money_services_customer: false,
    overdraft_protection_amount: 100,
    is_savings_backup_enabled: false,
    features: [
      offered('REFER_A_FRIEND_V2'),
      ...(hasEverything || situation === 'must give last four digits'
        ? [offered('CASH_ADVANCE')]
        : []),
    ],
  };
});
