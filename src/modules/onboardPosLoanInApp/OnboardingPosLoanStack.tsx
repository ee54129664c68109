import { StackActions } from '@react-navigation/native';
import { ApplicationStack, type Place } from '@/components/onboarding/ApplicationStack';
import { VantuLoansTitle } from '@/core/header/productTitles';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, isPosLoanInStoreFlow } from '@/core/products/partner';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { fraudAlertScreens } from './fraudAlert/screens';
import { inStoreScreens } from './inStore/screens';
import { offerScreens } from './offers/screens';
import { outcomeScreens } from './outcomes/screens';
import { paymentScreens } from './payment/screens';
import { prequalScreens } from './prequal/screens';
import type { InAppLoanPages } from './screens';
import { startScreens } from './start/screens';
import { useLeaveLoan } from './useLeaveLoan';
import { usePosLoanSessionTimeout } from './usePosLoanSessionTimeout';

const pages: InAppLoanPages = {
  ...startScreens,
  ...offerScreens,
  ...paymentScreens,
  ...fraudAlertScreens,
  ...inStoreScreens,
  ...prequalScreens,
  ...outcomeScreens,
};

setStackScreens('OnboardingPosLoanStack', Object.keys(pages));

const ask = ({ navigation }: Place) => navigation.navigate('PosLoanExitSpeedbumpModal');
const close = ({ navigation }: Place) => navigation.dispatch(StackActions.pop());
const leaveStack = ({ navigation }: Place) => navigation.getParent()?.goBack();

/** The way back from the review is to another offer, whatever lies between. */
const goBack = ({ navigation, route }: Place) =>
  route.name === 'PosLoanOnboardingReviewScreen'
    ? navigation.dispatch(StackActions.popTo('PosLoanOnboardingOfferSelectionScreen'))
    : navigation.goBack();

/** A loan for an order at a shop's, for its till, or to know how much one could borrow, applied for in the app. */
export function OnboardingPosLoanStack() {
  const partner = useAppSelector(selectPartner);
  const isInStore = isPosLoanInStoreFlow(partner);
  const isSignedIn = useAppSelector(selectSignInStatus) === 'signedIn';
  // Who applies at a till leaves through the shop, but nobody is kept from the rest of their own app.
  const hasNoClose = isInStore && !isSignedIn;
  const leave = useLeaveLoan();
  usePosLoanSessionTimeout();
  return (
    <ApplicationStack
      pages={pages}
      title={<VantuLoansTitle />}
      leave={() => leave()}
      ask={ask}
      goBack={goBack}
      headers={{
        step: { hasNoClose },
        waiting: { hasNoClose },
        // Whom a shop has sent to ask what they could borrow has no page of the app's below these.
        nested: { leave: isPosLoanFlow(partner) ? () => leave() : leaveStack },
        closing: { leave: close, hasNoArrow: true },
      }}
    />
  );
}
