import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** A new card. */
export const activationScreens = {
  CreditCardActivateCardViaActivationCode: {
    screen: lazyScreen(() =>
      import('./CreditCardActivateCardViaActivationCodeScreen').then(
        (module) => module.CreditCardActivateCardViaActivationCodeScreen,
      ),
    ),
    options: { headerShown: false },
  },
  CreditCardActivateCardViaCvc: {
    screen: lazyScreen(() =>
      import('./CreditCardActivateCardViaCvcScreen').then(
        (module) => module.CreditCardActivateCardViaCvcScreen,
      ),
    ),
    options: () => ({
      title: templateTs1('creditCardActivateScreenTitle'),
      header: closeButtonHeaderWithAction('go-back'),
    }),
  },
};
