import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanDetailRoutes } from '../routes';
import './strings';

type Props = StaticScreenProps<LoanDetailRoutes['LoanDisputeInfoPage']>;

/** How far a dispute about a purchase has come. */
export function LoanDisputeInfoPage({ route }: Props) {
  const navigation = useNavigation();
  const { isResolved } = route.params;
  const testID = `dispute-${isResolved ? 'resolved' : 'in-progress'}-landing-screen`;
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="AccountSupport"
      product="Loans"
      title={templateTs1(
        isResolved ? 'posLoanDisputeResolvedHeader' : 'posLoanDisputeInProgressLandingHeader',
      )}
      subtitle={templateTs1(
        isResolved ? 'posLoanDisputeResolvedText' : 'posLoanDisputeInProgressText',
      )}
      primaryButtonLabel={templateTs1('close')}
      primaryAnalyticsKey="DisputeCloseButtonTap"
      onContinue={navigation.goBack}
      testID={testID}
    />
  );
}
