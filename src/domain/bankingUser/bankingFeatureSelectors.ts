import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  selectBankingUserIsExternalSendOnboardingCompleted,
  selectBankingUserIsVantuToVantuOnboardingCompleted,
} from './bankingUserSelectors';
import { bankingUsersApi } from './bankingUsersApi';
import { type BankingFeatureKey, userFeatureIsAvailable } from './featureKeys';

/** The switches of the signed-in customer's account; nothing while they aren't known. */
export const selectUserFeatures = (state: RootState) =>
  bankingUsersApi.endpoints.getUserUserIdFeatures.select({ userId: selectUserId(state) })(state)
    .data;

const makeSelectIsOn =
  (key: BankingFeatureKey) =>
  (state: RootState): boolean =>
    userFeatureIsAvailable(selectUserFeatures(state)?.[key]);

/** Features may be out of service one by one. */
export const selectFeatureBankingDownStateAvailabilityEnabled = makeSelectIsOn(
  'banking_down_state_availability',
);
export const selectBankingFeatureUserIsRestricted = makeSelectIsOn('user_is_restricted');
export const selectUserRestrictedToSpendTab = makeSelectIsOn('user_is_restricted_to_spend_tab');
/** Pocket activity comes from the endpoint that has a path of its own for a forced refresh. */
export const selectUsesTransactionRefreshEndpoint = makeSelectIsOn(
  'use_pockets_transaction_all_refresh_api',
);

// Moving money
export const selectFeatureShowNewTransfersExperience = makeSelectIsOn(
  'show_new_transfers_experience',
);
export const selectFeatureUserCanBypassOdfiLimits = makeSelectIsOn('bypass_limits');
export const selectFeatureRiskSDKFlowEnabled = makeSelectIsOn('risk_sdk_flow');
export const selectIsDebitOCTFeatureAvailable = makeSelectIsOn('debit_oct');
export const selectUserCanViewBankingCardOCREnabled = makeSelectIsOn('user_can_scan_card');
export const selectFeatureUserCanSendGlobalTransfer = makeSelectIsOn(
  'user_can_send_global_transfer',
);
export const selectFeatureMailACheckV2Enabled = makeSelectIsOn('user_can_mail_a_check_v2');
export const selectIsRdcFeatureAvailable = makeSelectIsOn('rdc');
export const selectFeatureShowNewCheckDepositExperience = makeSelectIsOn(
  'show_new_check_deposit_experience',
);
export const selectIsCashInAvailable = makeSelectIsOn('cash_in');
export const selectIsCashOutAvailable = makeSelectIsOn('cash_out');
export const selectFeatureUserCanAccessNewWithdrawCashExperience = makeSelectIsOn(
  'user_can_access_new_withdraw_cash_experience',
);

// To people
export const selectFeatureShowBankingVantuToVantuExperimentalFlow = makeSelectIsOn(
  'show_banking_vantu_to_vantu_experimental_flow',
);
export const selectUserEnabledForVantuToVantuSend = makeSelectIsOn('user_can_send_vantu_to_vantu');
export const selectUserEnabledForExternalSend = makeSelectIsOn(
  'user_can_send_vantu_to_vantu_external',
);
export const selectUserEnabledAndOnboardedForVantuToVantuSend = (state: RootState): boolean =>
  selectUserEnabledForVantuToVantuSend(state) &&
  selectBankingUserIsVantuToVantuOnboardingCompleted(state);
export const selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend = (
  state: RootState,
): boolean =>
  selectUserEnabledForExternalSend(state) &&
  !selectBankingUserIsExternalSendOnboardingCompleted(state);

// Saving and overdraft
export const selectFeatureShowNewGoalsExperience = makeSelectIsOn('show_new_goals_experience');
export const userCanCardRoundup = makeSelectIsOn('user_can_card_roundup');
export const selectIsOverdraftFeatureAvailable = makeSelectIsOn('overdraft');
export const selectIsOverdraftFeatureUndiscoverable = (state: RootState): boolean =>
  selectUserFeatures(state)?.overdraft === 'UNDISCOVERABLE';

// Cards
export const selectFeatureCardSwitchingEnabled = makeSelectIsOn('user_can_switch_cards');
export const selectFeatureUserIsCardCanReplace = makeSelectIsOn('user_can_replace_temporary_card');
export const showAddToDigitalWalletCTA = makeSelectIsOn('show_add_to_digital_wallet');
export const userCanChangeCardPin = makeSelectIsOn('user_can_change_card_pin');
export const userCanReplaceDamagedCard = makeSelectIsOn('user_can_replace_damaged_card');
export const userCanReportStolenCard = makeSelectIsOn('user_can_report_stolen_card');
export const userCanReportMissingCard = makeSelectIsOn('user_can_report_missing_card');

// Direct deposit and documents
export const selectFeatureUserCanUseDirectDepositV2 = makeSelectIsOn(
  'user_can_use_direct_deposit_v2',
);
export const selectFeatureUserCanViewDirectDepositCta = makeSelectIsOn(
  'user_can_view_direct_deposit_cta',
);
export const selectFeatureUserCanViewStatements = makeSelectIsOn('user_can_view_statements');
export const selectFeatureUserCanViewTaxDocuments = makeSelectIsOn('user_can_view_tax_documents');

// Home, rewards and other products
export const showActivationChecklistTask = makeSelectIsOn('show_activation_checklist');
export const selectFeatureShowPopoverTours = makeSelectIsOn('show_popover_tours');
export const selectFeatureUserCanRefer = makeSelectIsOn('user_can_refer');
export const selectFeatureUserCanUseTamloWireless = makeSelectIsOn('user_can_use_tamlo_wireless');
export const selectFeatureUserCanViewVantuUpsNotification = makeSelectIsOn(
  'user_can_view_vantu_ups_notification',
);
export const selectFeatureUserCanViewPosLoanGasRewards = makeSelectIsOn(
  'user_can_view_pos_loan_gas_rewards',
);
export const selectFeatureUserCanViewUpsideGasRewards = makeSelectIsOn(
  'user_can_view_upside_gas_rewards',
);
export const selectFeatureUserCanViewValueShowcase = makeSelectIsOn('user_can_view_value_showcase');
export const selectCanUseLoanActivityFeedFeatureAvailable = makeSelectIsOn(
  'user_can_view_loan_activity_feed',
);
export const selectShowPosLoanDpdInterstitialAlert = makeSelectIsOn(
  'show_pos_loan_dpd_interstitial_alert',
);
