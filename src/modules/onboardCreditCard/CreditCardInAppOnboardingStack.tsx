import { creditCardInAppScreens } from './screens';
import { CreditCardApplicationStack } from './stack/CreditCardApplicationStack';
import { leaveInAppApplication } from './stack/leaveInAppApplication';

/** A customer applies for the credit card. */
export const CreditCardInAppOnboardingStack = () => (
  <CreditCardApplicationStack
    pages={creditCardInAppScreens}
    leave={({ navigation }) => leaveInAppApplication(navigation)}
    testID="credit-card-cross-sell-navigation-header-title"
    bars={{ product: 'CreditCard', testID: 'credit-card-in-app-onboarding-progress-bar' }}
  />
);
