import { safeToCurrencyFormat } from '@/core/format/currency';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from './bankingUsersApi';
import { type BankingUser, CardTrackingState } from './endpoints';

/** The cached record of a customer; nothing while there is none. */
export const makeSelectBankingUser = (userId: string) => (state: RootState) =>
  bankingUsersApi.endpoints.getBankingUsersUserId.select({ userId })(state).data;

/** The same of the signed-in customer. */
export const selectBankingUserV2 = (state: RootState) =>
  makeSelectBankingUser(selectUserId(state))(state);

const makeSelectField =
  <Field extends keyof BankingUser>(field: Field) =>
  (state: RootState) =>
    selectBankingUserV2(state)?.[field];

const makeSelectIs =
  (test: (user: BankingUser) => boolean | undefined) =>
  (state: RootState): boolean => {
    const user = selectBankingUserV2(state);
    return user !== undefined && test(user) === true;
  };

export const selectIsBankingCompleteUser = makeSelectIs(({ role }) => role === 'BANKING_COMPLETE');
export const selectIsBankingLiteUser = makeSelectIs(({ role }) => role === 'BANKING_LITE');

export const selectBankingUserPartner = makeSelectField('partner');
export const selectBankingUserSponsorBank = makeSelectField('sponsor_bank');
export const selectBankingUserUsername = makeSelectField('username');

export const selectHasGrovaneAssociateBenefits = makeSelectIs(
  (user) => user.has_grovane_associate_benefits,
);
export const selectIsGrovaneMoneyServicesCustomer = makeSelectIs(
  (user) => user.is_grovane_money_services_customer,
);
/** Whether money ever came into the account. */
export const selectBankingUserFundedStatus = makeSelectIs((user) => user.account_ever_funded);

export const selectBankingUserIsPaycheckUser = makeSelectIs((user) => user.is_paycheck_user);
export const selectBankingUserIsDirectDepositUser = makeSelectIs(
  (user) => user.is_direct_deposit_user,
);
export const selectBankingUserHasCompletedDirectDepositSetup = makeSelectIs(
  (user) => user.is_direct_deposit_setup_completed,
);
export const selectBankingUserIsCardSwitchingOnboardingCompleted = makeSelectIs(
  (user) => user.is_card_switching_onboarding_completed,
);
export const selectBankingUserIsVantuToVantuOnboardingCompleted = makeSelectIs(
  (user) => user.is_vantu_to_vantu_onboarding_completed,
);
export const selectBankingUserIsExternalSendOnboardingCompleted = makeSelectIs(
  (user) => user.is_vantu_to_vantu_external_onboarding_completed,
);
export const selectBankingUserIsGlobalTransferOnboardingCompleted = makeSelectIs((user) =>
  Boolean(user.global_transfer?.profile_id),
);

export const selectUserIsOverdraftEligible = makeSelectIs((user) => user.is_overdraft_eligible);
export const selectUserIsSavingsBackUpEnabled = makeSelectIs(
  (user) => user.is_savings_backup_enabled,
);
/** How far a purchase may go beyond the balance, as text. */
export const selectUserOverdraftProtectionAmount = (state: RootState): string =>
  safeToCurrencyFormat({
    value: selectBankingUserV2(state)?.overdraft_protection_amount,
    includeCents: false,
  });

const selectAddress = (state: RootState, type: AddressType) => {
  const user = selectBankingUserV2(state);
  return type === 'HOME' ? user?.home_address : user?.mailing_address;
};

const makeSelectAddressField =
  (field: keyof ApplicationAddress) => (type: AddressType) => (state: RootState) =>
    selectAddress(state, type)?.[field];

export const selectBankingUserHasAddressWithTypeV2 = (type: AddressType) => (state: RootState) =>
  selectAddress(state, type) !== undefined;

export const selectBankingUserAddressAddressLine1V2 = makeSelectAddressField('address1');
export const selectBankingUserAddressAddressLine2V2 = makeSelectAddressField('address2');
export const selectBankingUserAddressCityV2 = makeSelectAddressField('city');
export const selectBankingUserAddressStateV2 = makeSelectAddressField('state');
export const selectBankingUserAddressPostalCodeV2 = makeSelectAddressField('postal_code');
export const selectBankingUserAddressCountryV2 = makeSelectAddressField('country_code');

const { endpoints } = bankingUsersApi;
const argsOf = (state: RootState) => ({ userId: selectUserId(state) });

/** What the customer may push to debit cards, and pull from them, in thirty days. */
export const selectUserDebitOCTSendThirtyDayLimit = (state: RootState) =>
  endpoints.getUserDebitOCTSendLimitsV2.select(argsOf(state))(state).data;
export const selectUserDebitAFTSendThirtyDayLimit = (state: RootState) =>
  endpoints.getUserDebitAFTSendLimitsV2.select(argsOf(state))(state).data;
export const selectUserDebitAFTSendMinimumAmountLimit = (state: RootState) =>
  selectUserDebitAFTSendThirtyDayLimit(state)?.minimum_amount;

export const selectUserBankingCompletePlusStatus = (state: RootState) =>
  endpoints.getBankingUserPlusStatus.select(argsOf(state))(state).data;

const selectPhysicalCard = (state: RootState) =>
  endpoints.getBankingUserPhysicalCard.select(argsOf(state))(state).data;

export const selectIsLatestPhysicalCardOnItsWay = (state: RootState): boolean => {
  const trackingState = selectPhysicalCard(state)?.tracking_state;
  return trackingState !== undefined && trackingState !== CardTrackingState.Arrived;
};
export const selectPhysicalCardDaysSinceOrdered = (state: RootState) =>
  selectPhysicalCard(state)?.days_since_ordered;
export const selectIsTempCardReplacementNotRequested = (state: RootState): boolean =>
  selectPhysicalCard(state)?.temporary_card?.is_replacement_requested === false;
