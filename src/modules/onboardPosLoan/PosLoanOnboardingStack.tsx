import { StackActions } from '@react-navigation/native';
import {
  type ApplicationPage,
  ApplicationStack,
  type Place,
} from '@/components/onboarding/ApplicationStack';
import { selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanInStoreFlowV2, isPosLoanPrequalFlowV2 } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useSignOutOnPageHide } from '@/domain/onboarding/useSignOutOnPageHide';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { inStoreScreens } from './inStore/screens';
import { offerScreens } from './offers/screens';
import { outcomeScreens } from './outcomes/screens';
import { PosLoanTitle } from './PosLoanTitle';
import { paymentScreens } from './payment/screens';
import { prequalScreens } from './prequal/screens';
import { profileScreens } from './profile/screens';
import { reviewScreens } from './review/screens';
import type { PosLoanPages } from './screens';
import { sessionScreens } from './session/screens';
import { usePosLoanSessionTimeout } from './session/usePosLoanSessionTimeout';
import { signInScreens } from './signIn/screens';
import { stepUpScreens } from './stepUps/screens';

const pages: PosLoanPages = {
  ...signInScreens,
  ...profileScreens,
  ...reviewScreens,
  ...stepUpScreens,
  ...offerScreens,
  ...paymentScreens,
  ...inStoreScreens,
  ...prequalScreens,
  ...outcomeScreens,
  ...sessionScreens,
};

const ask = ({ navigation }: Place) => navigation.navigate('PosLoanExitSpeedbumpModal');
const close = ({ navigation }: Place) => navigation.dispatch(StackActions.pop());

/** The way back from the review is to another offer, whatever lies between. */
const goBack = ({ navigation, route }: Place) =>
  route.name === 'PosLoanOnboardingReviewScreen'
    ? navigation.dispatch(StackActions.popTo('PosLoanOnboardingOfferSelectionScreen'))
    : navigation.goBack();

type Pages = { SupportChat: ApplicationPage['component'] };

/**
 * A loan that somebody applies for in a partner's page, at its till, or to know how much they could borrow. It
 * takes the place of the app.
 */
export function PosLoanOnboardingStack({ SupportChat }: Pages) {
  const channel = useAppSelector(selectPartnerChannel);
  const isInStore = isPosLoanInStoreFlowV2(channel);
  const isPrequal = isPosLoanPrequalFlowV2(channel);
  const hasApplication = useAppSelector(selectPosLoanIdV2) !== undefined;
  useSignOutOnPageHide(true, 'Pos Loan Onboarding Flow');
  usePosLoanSessionTimeout();
  return (
    <ApplicationStack
      pages={{
        ...pages,
        PosLoanOnboardingSupportChatAuthScreen: {
          component: SupportChat,
          header: 'own',
          options: { headerShown: true },
        },
      }}
      title={<PosLoanTitle />}
      firstPage={
        // An application that the partner has prepared has its amount.
        isInStore && !hasApplication
          ? 'PosLoanInStoreLoanAmountScreen'
          : 'PosLoanOnboardingStartPasswordlessScreen'
      }
      leave={ask}
      ask={ask}
      goBack={goBack}
      headers={{
        generic: { ask, hasNoClose: isInStore || isPrequal },
        profile: { ask, hasNoClose: isPrequal },
        prequal: { backgroundColor: 'backgroundPrimary', hasNoClose: true },
        inStore: { hasNoClose: true },
        closing: { leave: close, hasNoArrow: true },
      }}
    />
  );
}
