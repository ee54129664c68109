import { useRef } from 'react';
import { usePersonaIdentityInquiry } from '@/core/identityCheck/startPersona';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditCardApplication } from '@/domain/creditCard/application/applicationSelectors';
import { useCreditCardPersonaSubmitMutation } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { usePollPendingApplication } from '@/domain/creditCard/application/useCreditCardApplication';
import { GeneralSessionError } from '@/domain/onboarding/onboardingErrors';
import './strings';

const logger = baseLogger.extend('Onboarding/useCreditCardVerifyIdentity');

/** Gives a function that has the applicant's identity checked, and then the application decided. */
export function useCreditCardVerifyIdentity() {
  const getApplication = useLazySelector(selectCreditCardApplication);
  const { startPersonaIdentityInquiry, isPersonaInquiryInProgress } = usePersonaIdentityInquiry();
  const postIDVDecisioning = usePostIDVDecisioning();
  const passedInquiry = useRef<string>(undefined);

  const verifyIdentity = async () => {
    const application = getApplication();
    if (!application) throw new GeneralSessionError('Application is empty, should not be by now');
    const { application_id, persona_details } = application;
    if (!persona_details) throw new GeneralSessionError('Persona details are missing');
    const { inquiry_id, session_token, submitted } = persona_details;
    // Each check is taken once: after it, only the decision may have to be asked for again.
    if (!submitted && passedInquiry.current !== inquiry_id) {
      await startPersonaIdentityInquiry({
        personaInquiryId: inquiry_id,
        personaSessionToken: session_token,
      });
      passedInquiry.current = inquiry_id;
    }
    return postIDVDecisioning(application_id, inquiry_id);
  };
  return { verifyIdentity, isPersonaInquiryInProgress };
}

function usePostIDVDecisioning() {
  const [submit] = useCreditCardPersonaSubmitMutation();
  const awaitDecision = usePollPendingApplication();
  const decide = async (application_id: string, takenInquiry: string) => {
    try {
      const { application } = await submit({ application_id }).unwrap();
      return await awaitDecision(application, undefined, takenInquiry);
    } catch (error) {
      if (error instanceof PollingError) {
        logger.error('Polling for application decisioning failed', { err: error });
      }
      throw error;
    }
  };
  return useAsyncLoader(decide, {
    variant: 'opaque',
    iconColor: 'productCreditCardPrimary',
    loadingText: {
      title: templateTs1('creditCardOnboardingVerifyIdentifyLoadingTitle'),
      subtitle: templateTs1('creditCardOnboardingVerifyIdentifyLoadingSubtitle'),
    },
  });
}
