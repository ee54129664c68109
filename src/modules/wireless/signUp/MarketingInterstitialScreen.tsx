import { FrontDoorSimpleInterstitial } from 'vantu-ui/templates/interstitials/FrontDoorSimpleInterstitial';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { WIRELESS_API_SOURCES } from '@/domain/wireless/endpoints';
import { useGetAvailablePlanQuery } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation } from '../routes';
import { ESIM, PLAN_FEATURES, VALUE_PROPS } from './planTexts';
import { useStartSignUp } from './useStartSignUp';
import './strings';

/** The door to the phone plan for a customer who has none. */
export function MarketingInterstitialScreen({ navigation }: { navigation: WirelessNavigation }) {
  const { data: plan } = useGetAvailablePlanQuery({ source: WIRELESS_API_SOURCES.INTERSTITIAL });
  const { caption, text, go, isStarting } = useWayIn(navigation);
  return (
    <FrontDoorSimpleInterstitial
      testID="wireless-marketing-interstitial"
      product="Wireless"
      topImageSource={require('../../../../assets/images/wireless/phonePlan.webp')}
      topImageHeight={180}
      title={templateTs1('wirelessMarketingInterstitialTitle')}
      subtitle={
        plan &&
        templateTs1('wirelessMarketingInterstitialPrice', {
          price: toCurrencyFormatFromPennies(plan.price.amount, false),
        })
      }
      caption={caption}
      valuePropGroupItems={VALUE_PROPS}
      bulletPlatterTitle={templateTs1('wirelessPlanBenefitsTitle')}
      bulletPlatterItems={PLAN_FEATURES}
      bottomValuePropGroupItem={ESIM}
      primaryButtonText={text}
      onPrimaryButtonPress={go}
      primaryButtonLoading={isStarting}
      primaryButtonAnalytics={['WirelessMarketingInterstitialGetStarted']}
    />
  );
}

/** The plan is paid from a checking account. Whoever has none opens one first, if they may have it. */
function useWayIn(navigation: WirelessNavigation) {
  const { start, isStarting } = useStartSignUp(navigation);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const offerChecking = useCheckingOffer({ trigger: 'TAMLO_DEFAULT' });
  const caption = templateTs1('wirelessMarketingInterstitialCaption');
  if (hasChecking) {
    const text = templateTs1('wirelessMarketingInterstitialButton');
    return { caption, text, go: start, isStarting };
  }
  if (offerChecking) {
    return { caption, text: templateTs1('wirelessMarketingGetChecking'), go: offerChecking };
  }
  const reason = templateTs1('wirelessMarketingNeedsChecking');
  return { caption: reason, text: templateTs1('gotIt'), go: navigation.goBack };
}
