import { useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { updateApplicationId } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import {
  selectTamloEcomCREWLINECrossSellMode,
  selectTamloWalletAuthCode,
  selectTamloWalletCREWLINEData,
} from '@/domain/wallet/tamloSlice';
import type { OnboardingReply } from '../endpoints';
import {
  onboardingCommandsApi,
  useClaimTamloCrewlineReferralMutation,
  useClaimTamloGrovaneReferralMutation,
  useCreateTamloCrewlineAnonymousReferralMutation,
  useCreateTamloGrovaneAnonymousReferralMutation,
} from '../onboardingCommandsApi';

const logger = baseLogger.extend('WalletOnboarding');

/** What ties a visit to the partner that sent it: the checkout's code, or the workplace's data. */
function useProof() {
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  const authCode = useAppSelector(selectTamloWalletAuthCode);
  const dataToken = useAppSelector(selectTamloWalletCREWLINEData);
  return { isCrewline, authCode, dataToken, name: isCrewline ? 'Crewline' : 'Ecom' };
}

/** Turns what the partner's link brought into an application that knows no person yet. */
export function useCreateReferral() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const { isCrewline, authCode, dataToken, name } = useProof();
  const attribution = useAppSelector(selectAllUtmsWithValue);
  // Under these keys whoever claims the referral sees that it was created.
  const [createForShopper] = useCreateTamloGrovaneAnonymousReferralMutation({
    fixedCacheKey: authCode,
  });
  const [createForColleague] = useCreateTamloCrewlineAnonymousReferralMutation({
    fixedCacheKey: dataToken,
  });
  const [showCreateReferralError, setShowCreateReferralError] = useState(false);
  const report = (status: 'success' | 'fail') => void track(`${name}CreateReferral`, { status });
  const fail = (message: string, error?: unknown) => {
    logger.error(message, { error });
    setShowCreateReferralError(true);
    return undefined;
  };

  const send = () => {
    if (isCrewline && dataToken) {
      return createForColleague({ crewline_data_token: dataToken, attribution });
    }
    if (!isCrewline && authCode) {
      return createForShopper({ grovane_auth_code: authCode, attribution });
    }
    return undefined;
  };

  /** Gives the phone number that the partner knows, where it does. */
  const createReferral = async (): Promise<string | undefined> => {
    const sent = send();
    if (!sent) {
      return fail(
        isCrewline
          ? 'No referral data provided. Cannot continue onboarding.'
          : 'No authcode provided. Cannot continue onboarding',
      );
    }
    const { data: referral, error } = await sent;
    report(referral ? 'success' : 'fail');
    if (!referral) return fail('No data returned from the create referral API', error);
    if (!referral.application_id) {
      return fail('No application ID from the referral. This is unrecoverable.');
    }
    dispatch(updateApplicationId(referral.application_id));
    if (isCrewline) logger.info('Finished referral');
    const phoneNumber = referral.user?.phone_number;
    if (!phoneNumber) logger.error('No phone number retrieved from referral link');
    return phoneNumber;
  };
  return { createReferral, showCreateReferralError };
}

type Claim = Partial<OnboardingReply<'CLAIM_TAMLO_CREWLINE_REFERRAL'>>;

/** Gives the referral to the customer once they are signed in. It never fails for its caller. */
export function useClaimReferral() {
  const track = useAnalyticsTrack();
  const { isCrewline, authCode, dataToken, name } = useProof();
  const getApplicationId = useLazySelector(selectApplicationId);
  const getIsCreated = useLazySelector((state) => {
    const { endpoints } = onboardingCommandsApi;
    const fixedCacheKey = isCrewline ? dataToken : authCode;
    const create = isCrewline
      ? endpoints.createTamloCrewlineAnonymousReferral
      : endpoints.createTamloGrovaneAnonymousReferral;
    return (
      fixedCacheKey !== undefined &&
      !create.select({ fixedCacheKey, requestId: undefined })(state).isUninitialized
    );
  });
  const [claimForShopper, shopperStatus] = useClaimTamloGrovaneReferralMutation({
    fixedCacheKey: authCode && `claim_${authCode}`,
  });
  const [claimForColleague, colleagueStatus] = useClaimTamloCrewlineReferralMutation();
  const claimReferralStatus = isCrewline ? colleagueStatus : shopperStatus;

  /** Gives what the partner knows of the customer, if anything; `undefined` when the referral isn't theirs now. */
  const claimReferral = async (): Promise<Claim | undefined> => {
    if (!getIsCreated()) return undefined;
    try {
      const referral = { application_id: getApplicationId() ?? '' };
      const reply = await (isCrewline ? claimForColleague : claimForShopper)(referral).unwrap();
      // One without a body says yes, too.
      return reply || {};
    } catch (error) {
      void track(`${name}ClaimReferral`, { status: 'fail' });
      logger.error('Failed to claim Grovane referral', { error });
      return undefined;
    }
  };
  /** One that has failed is claimed again: an earlier page may have had no network. */
  const claimReferralIfUninitialized = async () => {
    if (claimReferralStatus.isUninitialized || claimReferralStatus.isError) await claimReferral();
  };
  return { claimReferral, claimReferralIfUninitialized };
}
