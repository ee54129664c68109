import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/** A new card. */
export const activationScreens = {
  CreditCardActivateCardViaActivationCode: {
    screen: lazyScreen(
      () => import('./CreditCardActivateCardViaActivationCodeScreen'),
      'CreditCardActivateCardViaActivationCodeScreen',
    ),
    options: { headerShown: false },
  },
  CreditCardActivateCardViaCvc: {
    screen: lazyScreen(
      () => import('./CreditCardActivateCardViaCvcScreen'),
      'CreditCardActivateCardViaCvcScreen',
    ),
    options: () => ({
      title: templateTs1('creditCardActivateScreenTitle'),
      header: closeButtonHeaderWithAction('go-back'),
    }),
  },
};
