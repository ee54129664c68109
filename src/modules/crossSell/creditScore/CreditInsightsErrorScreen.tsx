import { type RouteProp, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CrossSellRoutes } from '../routes';
import './strings';

type Props = { route: RouteProp<CrossSellRoutes, 'CreditInsightsErrorScreen'> };

/** Says why there is no score yet. */
export function CreditInsightsErrorScreen({ route }: Props) {
  const { goBack } = useNavigation();
  const { errorTitle, errorMessage } = route.params ?? {};
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="AccountSupport"
      product="CreditScore"
      title={errorTitle ?? templateTs1('creditInsightsErrorHeader')}
      subtitle={errorMessage ?? templateTs1('creditBuilderSetAsideFundsGenericErrorMessage')}
      primaryButtonLabel={templateTs1('okUpperCase')}
      primaryAnalyticsKey="CreditInsightEnrollError"
      onContinue={goBack}
      testID="credit-insights-error-screen"
    />
  );
}
