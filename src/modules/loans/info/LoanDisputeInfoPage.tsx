import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
    <ModularInterstitial
      product="Loans"
      HeaderIllustration={<LargeIcon name="AccountSupport" containerHeight={200} testID={testID} />}
      Header={
        <Headline
          size="large"
          title={templateTs1(
            isResolved ? 'posLoanDisputeResolvedHeader' : 'posLoanDisputeInProgressLandingHeader',
          )}
          subtitle={templateTs1(
            isResolved ? 'posLoanDisputeResolvedText' : 'posLoanDisputeInProgressText',
          )}
          testID={testID}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={navigation.goBack}
            analytics={['DisputeCloseButtonTap']}
            testID="close-primary-button"
          >
            {templateTs1('close')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}
