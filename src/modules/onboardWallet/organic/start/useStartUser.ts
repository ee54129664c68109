import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { hideErrorModal } from '@/core/store/slices/appSlice';
import { useLazyGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { useClaimReferral } from '@/domain/onboarding/wallet/useReferral';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import { firstMissingScreen } from './firstMissingScreen';

/** Takes over what a partner knows of the customer, and begins with what is missing. */
export function useStartUser() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const isFromPartner = useAppSelector(selectTamloEntryPoint) === 'ecom';
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  const { claimReferral } = useClaimReferral();
  const getProfile = useLazyGetProfileUser();
  const [hasFailed, setHasFailed] = useState(false);

  const chooseScreen = async () => {
    if (!isFromPartner) return firstMissingScreen(await getProfile());
    const claim = await claimReferral();
    if (!claim) return undefined;
    void track(`${isCrewline ? 'Crewline' : 'Ecom'}ClaimReferral`, { status: 'success' });
    // The questions and the review show the profile, which has the partner's details from now on.
    await getProfile();
    return isCrewline ? firstMissingScreen(claim.user) : 'WalletConfirmProfileV2';
  };
  const latestChoice = useLatestRef(chooseScreen);

  const start = useCallback(async () => {
    setHasFailed(false);
    const name = await latestChoice.current().catch(() => undefined);
    // Nothing leads back here.
    if (name) {
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
      return;
    }
    // One message is enough, and this one offers another try.
    dispatch(hideErrorModal());
    setHasFailed(true);
  }, [latestChoice, navigation, dispatch]);
  useEffect(() => void start(), [start]);
  return { hasFailed, isFromPartner, retry: start };
}
