import { vantuApi } from '@/core/api/families/vantuApi';
import type { ProductType } from '@/core/products/productTypes';
import type { Utms } from '@/core/store/slices/utmsSlice';
import { findCrossSellApplication, findWalletDecision, isApplicationSent } from './arrivals';
import type { StartApplicationBody, StartCrossSellApplicationBody } from './endpoints';
import { onboardingCommandsOf } from './onboardingCommandsOf';

export type StartApplicationArgument = {
  product_intent?: ProductType;
  /** Which partner the lead came from. */
  type?: string;
  application_lead_id?: string;
  attribution?: Utms;
  pos_loan_id?: string;
  channel?: string;
  referrer_details?: { referralCode: string; campaignId: string };
};

type StartCrossSellArgument = Omit<StartCrossSellApplicationBody, 'referred_application'> & {
  partner?: string;
  application_lead_id?: string;
};

export const startApplicationBody = ({
  product_intent,
  type,
  application_lead_id,
  attribution,
  pos_loan_id,
  channel,
  referrer_details,
}: StartApplicationArgument): StartApplicationBody => ({
  application_version: 'v2',
  ...(product_intent && { product_intent }),
  ...(type && application_lead_id && { referred_application: { type, application_lead_id } }),
  ...(attribution && { attribution: { ...attribution } }),
  ...(pos_loan_id && { loan_application: { pos_loan_id } }),
  ...(channel && { channel }),
  ...(referrer_details && {
    referrer_details: {
      referral_code: referrer_details.referralCode,
      campaign_id: referrer_details.campaignId,
    },
  }),
});

const startCrossSellBody = ({
  partner,
  application_lead_id,
  ...body
}: StartCrossSellArgument): StartCrossSellApplicationBody => ({
  ...body,
  ...(partner &&
    application_lead_id && { referred_application: { type: partner, application_lead_id } }),
});

export const onboardingCommandsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const command = onboardingCommandsOf(build);
    return {
      startUserApplication: command('START_USER_APPLICATION'),
      startApplication: command('START_APPLICATION', {
        bodyOf: startApplicationBody,
        changesWhoAmI: true,
      }),
      startCrossSellApplication: command('START_CROSS_SELL_APPLICATION', {
        bodyOf: startCrossSellBody,
        changesWhoAmI: true,
        isDone: findCrossSellApplication,
      }),
      assignDDAPartnerBank: command('ASSIGN_DDA_PARTNER_BANK'),
      startLeadApplication: command('START_LEAD_APPLICATION'),
      syncLeadToExistingApplication: command('SYNC_LEAD_TO_EXISTING_APPLICATION'),

      updatePersonName: command('UPDATE_PERSON_NAME'),
      updatePersonEmail: command('UPDATE_PERSON_EMAIL'),
      updatePersonDob: command('UPDATE_PERSON_DOB'),
      updatePersonSsn: command('UPDATE_PERSON_SSN'),
      updateHomeAddress: command('UPDATE_HOME_ADDRESS'),
      updateMailingAddress: command('UPDATE_MAILING_ADDRESS'),
      updateProductType: command('UPDATE_PRODUCT_TYPE'),
      verifyAddress: command('VERIFY_ADDRESS'),

      acceptTermsAndConditions: command('ACCEPT_TERMS_AND_CONDITIONS'),
      submitApplication: command('SUBMIT_APPLICATION', {
        changesWhoAmI: true,
        isDone: isApplicationSent,
      }),
      submitAdditionalPiiStepup: command('SUBMIT_ADDITIONAL_PII_STEPUP'),
      cancelDocumentReview: command('CANCEL_DOCUMENT_REVIEW'),

      submitTamloApply: command('SUBMIT_TAMLO_APPLY', {
        changesWhoAmI: true,
        opens: () => ({ product: 'vantu_wallet' }),
        isDone: findWalletDecision,
      }),
      claimTamloGrovaneReferral: command('CLAIM_TAMLO_GROVANE_REFERRAL'),
      claimTamloCrewlineReferral: command('CLAIM_TAMLO_CREWLINE_REFERRAL'),
      createTamloGrovaneAnonymousReferral: command('CREATE_TAMLO_GROVANE_ANONYMOUS_REFERRAL'),
      createTamloCrewlineAnonymousReferral: command('CREATE_TAMLO_CREWLINE_ANONYMOUS_REFERRAL'),
    };
  },
});

export const {
  useStartUserApplicationMutation,
  useStartApplicationMutation,
  useStartCrossSellApplicationMutation,
  useAssignDDAPartnerBankMutation,
  useStartLeadApplicationMutation,
  useSyncLeadToExistingApplicationMutation,
  useUpdatePersonNameMutation,
  useUpdatePersonEmailMutation,
  useUpdatePersonDobMutation,
  useUpdatePersonSsnMutation,
  useUpdateHomeAddressMutation,
  useUpdateMailingAddressMutation,
  useUpdateProductTypeMutation,
  useVerifyAddressMutation,
  useAcceptTermsAndConditionsMutation,
  useSubmitApplicationMutation,
  useSubmitAdditionalPiiStepupMutation,
  useCancelDocumentReviewMutation,
  useSubmitTamloApplyMutation,
  useClaimTamloGrovaneReferralMutation,
  useClaimTamloCrewlineReferralMutation,
  useCreateTamloGrovaneAnonymousReferralMutation,
  useCreateTamloCrewlineAnonymousReferralMutation,
} = onboardingCommandsApi;
