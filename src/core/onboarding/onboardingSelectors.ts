import type { RootState } from '@/core/store/rootReducer';
import type { OnboardingRecord } from './OnboardingState';
import { onboardingSlice } from './onboardingSlice';

/** Reads through the slice, so that whoever loads a selector has the slice too. */
const makeSelect =
  <Field extends keyof OnboardingRecord>(field: Field) =>
  (state: RootState) =>
    onboardingSlice.selectSlice(state).onboarding[field];

export const selectProductIntent = makeSelect('productIntent');
export const selectPartner = makeSelect('partner');
export const selectPartnerChannel = makeSelect('partnerChannel');
export const selectChannel = makeSelect('channel');
export const selectReferralLink = makeSelect('referralLink');
export const selectReferralDetails = makeSelect('referralDetails');
export const selectPartnerAppVersion = makeSelect('partnerAppVersion');
export const selectGrovaneAppVersion = makeSelect('grovaneAppVersion');
export const selectConsentId = makeSelect('consentId');
export const selectApplicationLeadId = makeSelect('applicationLeadId');
export const selectPartnerReturnUrl = makeSelect('partnerOnboardingReturnUrl');
export const selectIncomingPhoneNumber = makeSelect('incomingPhoneNumber');
export const selectPosLoanAuthCode = makeSelect('posLoanOnboardingAuthCode');
export const selectShouldSeeSpendDownPopover = makeSelect('shouldSeeSpendDownPopover');
export const selectShareProfile = makeSelect('shareProfile');
export const selectTransactionId = makeSelect('transactionId');
export const selectIncomingProductIntentForAnalytics = makeSelect(
  'incomingProductIntentForAnalytics',
);
export const selectDDACrossSellEntryPoint = makeSelect('ddaCrossSellEntryPoint');
export const selectTamloGrvPoweredAuthFlow = makeSelect('tamloGrvPoweredAuthFlow');

const selectEntryPoint = makeSelect('entryPoint');
export const selectIsWelcomeScreenEntryPoint = (state: RootState) =>
  selectEntryPoint(state) === 'welcome';

export const selectUserOnboardedThroughReferAFriend = (state: RootState) =>
  selectReferralDetails(state) !== undefined && selectChannel(state) === 'REFER_A_FRIEND';

const selectPostOnboarding = (state: RootState) =>
  onboardingSlice.selectSlice(state).postOnboarding;
export const selectPostOnboardingProductIntent = (state: RootState) =>
  selectPostOnboarding(state)?.productIntent;
export const selectPostOnboardingChannel = (state: RootState) =>
  selectPostOnboarding(state)?.channel;

/** The application that the customer is filling in; absent when there is none. */
export const selectApplication = (state: RootState) =>
  onboardingSlice.selectSlice(state).onboarding.application;

export const selectApplicationPerson = (state: RootState) => selectApplication(state)?.people[0];

export const selectApplicationPersonHomeAddress = (state: RootState) =>
  selectApplicationPerson(state)?.address;
export const selectApplicationPersonMailingAddress = (state: RootState) =>
  selectApplicationPerson(state)?.mailing_address;
