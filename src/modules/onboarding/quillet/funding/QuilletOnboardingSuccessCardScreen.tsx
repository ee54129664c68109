import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { Illustration } from '@/components/onboarding/decisionPages/Illustration';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'QuilletOnboardingSuccessCardScreen'>;

/** The desk put the money on a card, which is of no use without a PIN. */
export function QuilletOnboardingSuccessCardScreen({ navigation, route }: Props) {
  return (
    <InformationWithFooterTemplate
      image={<Illustration name="storeCard" />}
      title={toCurrencyFormat(route.params.cardFundAmount)}
      subtitle={templateTs1('quilletOnboardingSuccessCardFundedSubtitle')}
      makeFooterSticky
      customFooter={
        <Button
          color={getProductButtonColor('Cash')}
          onPress={() => navigation.replace('OnboardingSetRetailCardPinScreen')}
          analytics={['RDCScreenSignInButton']}
          testID="quillet-card-funded-button"
        >
          {templateTs1('quilletOnboardingSuccessCardFundedButton')}
        </Button>
      }
      testID="quillet-card-funded"
    />
  );
}
