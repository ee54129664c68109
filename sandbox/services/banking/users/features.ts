import type {
  BankingFeatureKey,
  BankingUserFeatures,
} from '../../../../src/domain/bankingUser/featureKeys';
import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { hasHadChecking } from '../pockets/pockets.ts';

/** On for everyone; what isn't here is for few, or restricts. */
const COMMON_FEATURES: BankingFeatureKey[] = [
  'banking_down_state_availability',
  'banking_pocket_use_profile_data_for_pocket_members',
  'cash_in',
  'cash_out',
  'debit_oct',
  'overdraft',
  'rdc',
  'show_activation_checklist',
  'show_add_to_digital_wallet',
  'show_dd_onboarding_interstitial',
  'show_new_check_deposit_experience',
  'show_new_goals_experience',
  'show_new_transfers_experience',
  'show_popover_tours',
  'show_pos_loan_dpd_interstitial_alert',
  'use_pockets_transaction_all_refresh_api',
  'user_can_card_roundup',
  'user_can_change_card_pin',
  'user_can_mail_a_check_v2',
  'user_can_refer',
  'user_can_replace_damaged_card',
  'user_can_replace_temporary_card',
  'user_can_report_missing_card',
  'user_can_report_stolen_card',
  'user_can_scan_card',
  'user_can_send_global_transfer',
  'user_can_send_vantu_to_vantu',
  'user_can_send_vantu_to_vantu_external',
  'user_can_switch_cards',
  'user_can_use_direct_deposit_v2',
  'user_can_use_tamlo_wireless',
  'user_can_view_direct_deposit_cta',
  'user_can_view_loan_activity_feed',
  'user_can_view_statements',
  'user_can_view_tax_documents',
  'user_can_view_upside_gas_rewards',
  'user_can_view_value_showcase_transactions',
  'user_can_view_vantu_ups_notification',
];

/** The switches of a customer's account, which tests may change. */
export const featuresOf = perCustomer(
  ({ situation }: Customer): BankingUserFeatures => ({
    ...Object.fromEntries(COMMON_FEATURES.map((key) => [key, 'AVAILABLE'])),
    user_can_redeem_account: situation === 'must set a passcode' ? 'AVAILABLE' : 'UNAVAILABLE',
    // The showcase's toasts greet each new device, which would get in the way of most walks through the app.
    user_can_view_value_showcase: ['overdue loan', 'earns rewards'].includes(situation)
      ? 'AVAILABLE'
      : 'UNAVAILABLE',
  }),
);

/** What comes with a checking account alone. */
const PAPERS = {
  user_can_view_statements: 'UNAVAILABLE',
  user_can_view_tax_documents: 'UNAVAILABLE',
} as const satisfies BankingUserFeatures;

export const availableTo = (customer: Customer): BankingUserFeatures =>
  hasHadChecking(customer) ? featuresOf(customer) : { ...featuresOf(customer), ...PAPERS };
