import { useHeaderHeight } from '@react-navigation/elements';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const TEST_ID = 'pos-loan-checkout-ready-page';

interface Props {
  onContinue: () => void;
  buttonText?: string;
  smallPrint?: string;
}

/** Sends whoever has the loan back to their order. */
export const CheckoutReadyPage = ({ onContinue, buttonText, smallPrint }: Props) => (
  <ModularInterstitial
    product="Loans"
    backgroundColor="backgroundSecondary"
    headerHeight={useHeaderHeight()}
    Icon={<LargeIcon name="GenericCheck" testID="checkout-ready-check-icon" />}
    Header={
      <Headline
        size="large"
        title={templateTs1('posLoanOnboardingCheckoutReadyHeader')}
        testID={TEST_ID}
      />
    }
    Body={
      <Text variant="body-m-regular" textAlign="center" testID={TEST_ID}>
        {templateTs1('posLoanOnboardingCheckoutReadySubheader')}
      </Text>
    }
    Footer={
      <ButtonsContainer>
        {smallPrint && <Disclaimer testID={TEST_ID}>{smallPrint}</Disclaimer>}
        <PrimaryButton analytics={['ProductLoans']} onPress={onContinue} testID={TEST_ID}>
          {buttonText ?? templateTs1('continue')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={TEST_ID}
  />
);
