import type { ReactNode } from 'react';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';

interface Props {
  icon?: IconName;
  title: string;
  subtitle: ReactNode;
  button: string;
  onPress: () => void;
  buttonTestID: string;
}

/** Says what comes next, or how it ended, with the one way on. */
export const StatementPage = (props: Props) => (
  <Confirmation
    icon={props.icon ?? 'AccountSupport'}
    product="CreditScore"
    title={props.title}
    subtitle={props.subtitle}
    backgroundColor="backgroundSecondary"
    footer={
      <Button
        color="productCreditScore"
        onPress={props.onPress}
        analytics={['CreditScoreOnboardingInterstitialVerifyNextButton']}
        testID={props.buttonTestID}
      >
        {props.button}
      </Button>
    }
    // All these pages share it, and are told apart by their buttons.
    testID="credit-score-onboarding-interstitial-verify"
  />
);
