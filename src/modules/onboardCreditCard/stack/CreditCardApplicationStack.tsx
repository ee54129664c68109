/*
 * Wraps the shared ApplicationStack for the credit card: it fills in the card's name and decides
 * what is asked before someone closes the application. An ordinary page asks through
 * askBeforeLeaving, a decision page through askBeforeLeavingOffer, and both end in the caller's
 * leave with the page's own arguments.
 */
import { CommonActions } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { type ApplicationPages, ApplicationStack } from '@/components/onboarding/ApplicationStack';
import type { ApplicationName } from '@/components/onboarding/ApplicationTitle';
import { useAskBeforeLeaving } from '@/components/onboarding/useAskBeforeLeaving';
import { ProductLogos } from '@/core/header/ProductLogos';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAskBeforeLeavingOffer } from '../offer/useAskBeforeLeavingOffer';
import '@/core/products/productStrings';

/** `decision`: the step at which an offer is taken. Closing says first what becomes of it. */
export type CreditCardPages<Routes> = ApplicationPages<Routes, 'decision'>;

type StackProps = ComponentProps<typeof ApplicationStack<'decision'>>;

interface Props extends Pick<StackProps, 'pages'>, Omit<ApplicationName, 'text'> {
  /**
   * Required here though optional in ApplicationStack, since both dialogs call it without a check.
   */
  leave: NonNullable<StackProps['leave']>;
}

/** In the look that the application has for everybody. */
export function CreditCardApplicationStack({ pages, leave, ...name }: Props) {
  const askBeforeLeaving = useAskBeforeLeaving();
  const askBeforeLeavingOffer = useAskBeforeLeavingOffer();
  return (
    <ApplicationStack
      pages={pages}
      name={{ ...name, text: templateTs1('creditCard') }}
      leave={leave}
      ask={(...page) =>
        askBeforeLeaving({
          product: 'CreditCard',
          isKept: false,
          leave: () => leave(...page),
        })
      }
      headers={{
        offer: {
          title: <ProductLogos.VantuCreditCard size="m" testID="credit-card-screen-title" />,
        },
        decision: {
          ask: (place, page) =>
            askBeforeLeavingOffer({
              leave: () => leave(place, page),
              showCard: () => {
                // CreditCardInAppOnboardingOfferScreen becomes
                // CreditCardInAppOnboardingAcceptedScreen, so one line serves both stacks. A name
                // without "Offer" would stay as it is and reopen the same page.
                const name = place.route.name.replace('Offer', 'Accepted');
                // Replaces the whole history with the accepted page, so that going back can't
                // return to the offer.
                place.navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
              },
            }),
        },
      }}
    />
  );
}
