/*
 * Feeds the firm offer page from the user id and signature in the store, and turns its outcomes
 * into steps of onboarding. Accepting begins an application under the name the page hands over,
 * declining ends in onOfferDeclined, and applying without the offer moves to the interstitial.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardQuickScreenSig,
  selectCreditCardQuickScreenUserId,
} from '@/domain/creditCard/application/applicationSelectors';
import { FirmOfferPage } from '../offer/firmOffer/FirmOfferPage';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useBeginApplication } from './useBeginApplication';
import { useOnboardingComplete } from './useOnboardingComplete';

type Props = NativeStackScreenProps<CreditCardOnboardingRoutes, 'CreditCardOnboardingFOOCScreen'>;

/** Shows the offer of a letter to whoever follows its link. */
export function CreditCardOnboardingFOOC({ navigation }: Props) {
  // May open the sign-in first: the application starts at once only when the session can already
  // apply.
  const begin = useBeginApplication();
  const { onOfferDeclined } = useOnboardingComplete();
  return (
    <FirmOfferPage
      userId={useAppSelector(selectCreditCardQuickScreenUserId) ?? ''}
      sig={useAppSelector(selectCreditCardQuickScreenSig)}
      onAccept={({ first_name, last_name }) =>
        begin({ firstName: first_name, lastName: last_name })
      }
      onDeclined={onOfferDeclined}
      onApply={() => navigation.replace('CreditCardOnboardingInterstitialScreen')}
      canBeSomebodyElse
      testID="credit-card-fooc"
    />
  );
}
