import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useResetNavigation } from '@/core/navigation/useResetNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestApplication } from '@/domain/invest/endpoints';
import {
  useCreateApplicationMutation,
  useGetCitizenshipCountriesQuery,
} from '@/domain/invest/investApplicationApi';
import type { InvestNavigation } from '../routes';
import { pageAfterSubmission, stepsSoFar } from './nextPage';
import { INVEST_COLORS } from './outcomeScreens';
import './strings';

/** Where an application begins or is taken up again. */
export function CrossSellInterstitialScreen({ navigation }: { navigation: InvestNavigation }) {
  const [create, { isLoading }] = useCreateApplicationMutation();
  const openStep = useOpenStep();
  const track = useAnalyticsTrack();
  // Later pages need these.
  useGetConstantsQuery();
  useGetCitizenshipCountriesQuery();

  const goOn = async () => {
    try {
      const { application } = await create().unwrap();
      if (!application) return;
      const outcome = pageAfterSubmission(application);
      if (outcome) navigation.replace(outcome);
      else if (application.is_pii_certification_required) navigation.navigate('VerifyPII');
      else openStep(application);
    } catch (error) {
      void track('InvestCrossSellInterstitialScreen', { api: 'createApplication', error });
    }
  };
  return (
    <LowContentInterstitialTemplate
      {...INVEST_COLORS}
      title={templateTs1('investCrossSellInterstitialScreenHeader')}
      subtitle={templateTs1('investCrossSellInterstitialScreenSubheader')}
      onContinue={() => void goOn()}
      loading={isLoading}
      testID="cross-sell-invest-interstitial"
    />
  );
}

/** Gives a function that opens the first step still to do, over those that are done. */
export function useOpenStep() {
  const resetNavigation = useResetNavigation();
  return (application: InvestApplication) =>
    resetNavigation({
      keepHistoryUpTo: 'CrossSellInterstitial',
      newRoutes: stepsSoFar(application).map((name) => ({ name })),
    });
}
