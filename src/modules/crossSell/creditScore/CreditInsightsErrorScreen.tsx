import { type RouteProp, useNavigation } from '@react-navigation/native';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CrossSellRoutes } from '../routes';
import './strings';

const TEST_ID = 'credit-insights-error-screen';

type Props = { route: RouteProp<CrossSellRoutes, 'CreditInsightsErrorScreen'> };

/** Says why there is no score yet. */
export function CreditInsightsErrorScreen({ route }: Props) {
  const { goBack } = useNavigation();
  const { errorTitle, errorMessage } = route.params ?? {};
  return (
    <ModularInterstitial
      product="CreditScore"
      Icon={<LargeIcon name="AccountSupport" testID={TEST_ID} />}
      Header={
        <Headline
          size="small"
          title={errorTitle ?? templateTs1('creditInsightsErrorHeader')}
          testID={TEST_ID}
        />
      }
      Body={
        <Text variant="body-s-regular" textAlign="center" testID={TEST_ID}>
          {errorMessage ?? templateTs1('creditBuilderSetAsideFundsGenericErrorMessage')}
        </Text>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={goBack} analytics={['CreditInsightEnrollError']} testID={TEST_ID}>
            {templateTs1('okUpperCase')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
