import { useHeaderHeight } from '@react-navigation/elements';
import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import { WIRELESS_API_SOURCES } from '@/domain/wireless/endpoints';
import { useGetAvailablePlanQuery } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation } from '../routes';
import { ESIM, PLAN_FEATURES, VALUE_PROPS } from './planTexts';
import { useStartSignUp } from './useStartSignUp';
import './strings';

/** The door to the phone plan for a customer who has none. */
export function MarketingInterstitialScreen({ navigation }: { navigation: WirelessNavigation }) {
  const { data: plan } = useGetAvailablePlanQuery({ source: WIRELESS_API_SOURCES.INTERSTITIAL });
  const { start, isStarting } = useStartSignUp(navigation);
  // The plan is paid from it.
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offerChecking = useCrossSellEntryPoint();
  return (
    <FrontDoorSimpleInterstitial
      testID="wireless-marketing-interstitial"
      product="Wireless"
      headerHeight={useHeaderHeight()}
      topImageSource={require('../../../../assets/images/wireless/phonePlan.webp')}
      topImageHeight={180}
      title={templateTs1('wirelessMarketingInterstitialTitle')}
      subtitle={
        plan &&
        templateTs1('wirelessMarketingInterstitialPrice', {
          price: toCurrencyFormatFromPennies(plan.price.amount, false),
        })
      }
      caption={templateTs1('wirelessMarketingInterstitialCaption')}
      valuePropGroupItems={VALUE_PROPS}
      bulletPlatterTitle={templateTs1('wirelessPlanBenefitsTitle')}
      bulletPlatterItems={PLAN_FEATURES}
      bottomValuePropGroupItem={ESIM}
      primaryButtonText={templateTs1(
        hasChecking ? 'wirelessMarketingInterstitialButton' : 'wirelessMarketingGetChecking',
      )}
      onPrimaryButtonPress={
        hasChecking ? start : () => void offerChecking({ trigger: 'TAMLO_DEFAULT' })
      }
      primaryButtonLoading={isStarting}
      primaryButtonAnalytics={['WirelessMarketingInterstitialGetStarted']}
    />
  );
}
