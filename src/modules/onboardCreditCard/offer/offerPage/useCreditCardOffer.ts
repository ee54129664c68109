import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import {
  selectCreditCardActiveApplicationId,
  selectCreditCardApplication,
  selectCreditCardApplicationFlow,
  selectCreditCardQuickScreenDetails,
} from '@/domain/creditCard/application/applicationSelectors';
import {
  useAcceptCreditCardOnboardingApplicationMutation,
  useSubmitCreditCardOnboardingApplicationMutation,
} from '@/domain/creditCard/application/creditCardOnboardingApi';
import type { CreditCardApplication } from '@/domain/creditCard/application/endpoints';
import {
  useFindApplications,
  useOpenApplication,
  usePollPendingApplication,
} from '@/domain/creditCard/application/useCreditCardApplication';
import { GeneralSessionError } from '@/domain/onboarding/onboardingErrors';
import { getBlackbox } from '@/platform/getBlackbox';

/** Gives a function that takes the offer and resolves with the application once that is decided. */
export function useCreditCardOffer() {
  const findApplications = useFindApplications();
  const openApplication = useOpenApplication();
  const send = useSendAcceptance();
  const awaitDecision = usePollPendingApplication();
  const getApplication = useLazySelector(selectCreditCardApplication);

  return async (): Promise<CreditCardApplication> => {
    const application = getApplication();
    if (!application) throw new GeneralSessionError('Application is empty, should not be by now');
    // Another tab or device may have brought the card meanwhile, and nobody wants two.
    const { granted } = await findApplications();
    if (granted) return openApplication(granted).catch(() => granted);
    return awaitDecision(await send(application), application.state);
  };
}

/** Whoever was judged before accepts; everybody else applies only now. */
function useSendAcceptance() {
  // Under this key the dialog that asks whether to leave sees what became of it.
  const fixedCacheKey = useAppSelector(selectCreditCardActiveApplicationId);
  const [accept] = useAcceptCreditCardOnboardingApplicationMutation({ fixedCacheKey });
  const [submit] = useSubmitCreditCardOnboardingApplicationMutation({ fixedCacheKey });
  const getFlow = useLazySelector(selectCreditCardApplicationFlow);
  const getQuickScreen = useLazySelector(selectCreditCardQuickScreenDetails);

  return async ({ application_id }: CreditCardApplication) => {
    if (getFlow() === 'PRE_QUALIFICATION') {
      return (await accept({ application_id }).unwrap()).application;
    }
    const device_fingerprint = await getBlackbox();
    // A firm offer that was only looked at is no part of another application.
    const quickScreen = getFlow() === 'QUICK_SCREEN' ? getQuickScreen() : undefined;
    const reply = await submit({
      application_id,
      device_fingerprint,
      quickScreenAcceptenceId: quickScreen?.acceptance_id,
      quickScreenOfferType: quickScreen?.offer_type,
    }).unwrap();
    return reply.application;
  };
}
