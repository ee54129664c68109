import { useNavigation } from '@react-navigation/native';
import { updateApplicationId } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useStartApplicationMutation } from '@/domain/onboarding/onboardingCommandsApi';
import { useAwaitNewApplication } from '@/domain/onboarding/useHandleStartApplication';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';

/** For whom the lender doesn't know: they tell who they are first, as everybody does who signs up. */
export function useStartLoanApplication() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [start] = useStartApplicationMutation();
  const awaitApplication = useAwaitNewApplication({ maxLimitReachedReturnsLatestData: true });
  return async (posLoan: PosLoan) => {
    const started = await start({
      pos_loan_id: posLoan.pos_loan_id,
      product_intent: PRODUCT_TYPES.VANTU_POS_LOAN,
    }).unwrap();
    dispatch(updateApplicationId(started.application_id));
    const application = await awaitApplication(started, ({ people: [person] }) =>
      Boolean(person?.phone_number),
    );
    openOnboardingRoute(
      navigation,
      determineState({ application, posLoan, partner: posLoan.partner }),
    );
  };
}
