import { useState } from 'react';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { selectProfileUserEmail } from '@/core/profile/profileSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAuthenticationCommandStartEmailOwnershipMutation } from '@/domain/authUser/authUserCommands';
import {
  activeCryptoApplicationId,
  useCreateCryptoOnboardingApplicationMutation,
  useLazyGetCryptoApplicationQuery,
  useLazyGetCryptoApplicationsQuery,
} from '@/domain/crypto/cryptoApplicationsApi';
import type { CryptoApplicationsReply } from '@/domain/crypto/endpoints';
import type { CryptoNavigation } from '../routes';
import { firstPage, pageAfterEntrance } from './nextPage';
import { CRYPTO_COLORS } from './outcomeScreens';
import './strings';

/** Where an application begins or is taken up again. */
export function CryptoOnboardingEntranceScreen({ navigation }: { navigation: CryptoNavigation }) {
  const [isLoading, setIsLoading] = useState(false);
  const email = useAppSelector(selectProfileUserEmail);
  const [readApplications] = useLazyGetCryptoApplicationsQuery();
  const getApplication = useGetApplication();
  const [startOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const resetNavigation = useResetNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();

  const goOn = async () => {
    setIsLoading(true);
    try {
      const list = await readApplications().unwrap().catch(noneIfNotFound);
      const first = firstPage(list);
      if (first === 'CryptoOnboardingEntrance') {
        const { email_verification_status } = await getApplication(list);
        const page = pageAfterEntrance(email_verification_status, email);
        if (page.name === 'CryptoEmailOTP') await startOwnership(page.params).unwrap();
        resetNavigation({ keepHistoryUpTo: 'CryptoOnboardingEntrance', newRoutes: [page] });
      } else {
        // It was sent before, by someone who didn't wait for its end.
        navigation.replace(first);
      }
    } catch (error) {
      dispatch(showErrorModal(explainFailure(error)));
      void track('CryptoOnboardingEntranceScreen', { api: 'createApplication', error });
    }
    setIsLoading(false);
  };
  return (
    <LowContentInterstitialTemplate
      {...CRYPTO_COLORS}
      title={templateTs1('cryptoCrossSellInterstitialHeader')}
      subtitle={templateTs1('cryptoCrossSellInterstitialSubheader')}
      primaryButtonLabel={templateTs1('next')}
      onContinue={() => void goOn()}
      loading={isLoading}
      testID="crypto-onboarding-entrance-interstitial"
    />
  );
}

function noneIfNotFound(error: unknown): CryptoApplicationsReply {
  if (isNotFound(error)) return { applications: [] };
  throw error;
}

/** Gives the application that is under way as it is now, or a new one. */
function useGetApplication() {
  const [readApplication] = useLazyGetCryptoApplicationQuery();
  const [create] = useCreateCryptoOnboardingApplicationMutation();
  return (list: CryptoApplicationsReply) => {
    const application_id = activeCryptoApplicationId(list);
    return application_id ? readApplication({ application_id }).unwrap() : create().unwrap();
  };
}
