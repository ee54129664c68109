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
  const isChecked = useRef(false);

  const verifyIdentity = async () => {
    const application = getApplication();
    if (!application) throw new GeneralSessionError('Application is empty, should not be by now');
    const { application_id, persona_details } = application;
    if (!persona_details) throw new GeneralSessionError('Persona details are missing');
    // The check is passed once: after it, only the decision may have to be asked for again.
    if (!persona_details.submitted && !isChecked.current) {
      await startPersonaIdentityInquiry({
        personaInquiryId: persona_details.inquiry_id,
        personaSessionToken: persona_details.session_token,
      });
      isChecked.current = true;
    }
    return postIDVDecisioning(application_id);
  };
  return { verifyIdentity, isPersonaInquiryInProgress };
}

function usePostIDVDecisioning() {
  const [submit] = useCreditCardPersonaSubmitMutation();
  const awaitDecision = usePollPendingApplication();
  const decide = async (application_id: string) => {
    try {
      const { application } = await submit({ application_id }).unwrap();
      return await awaitDecision(application);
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
