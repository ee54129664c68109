import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { updateAcceptedTermsAndConditions } from '@/core/onboarding/onboardingSlice';
import { useLazyGetUserTermsAndConditionsQuery } from '@/core/products/termsAndConditions';
import { useAppDispatch, useAppStore, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { isSubmitted } from '../arrivals';
import { useReadLatestApplication } from '../banking/useReadLatestApplication';
import { ApplicationExpiredError, NewTermsError } from '../onboardingErrors';
import { explainUnsent } from './applicationInDoubt';

/* The bank may change its terms while somebody applies: what they accepted, or were shown, holds no more. */

const logger = baseLogger.extend('New terms');

/** Gives a function after which the documents show in their new versions, and have to be accepted anew. */
function useRenewTerms() {
  const store = useAppStore();
  const [readDocuments] = useLazyGetUserTermsAndConditionsQuery();
  return async () => {
    store.dispatch(updateAcceptedTermsAndConditions([]));
    await readDocuments({ userId: selectUserId(store.getState()) })
      .unwrap()
      .catch((error: unknown) => logger.error('The new terms can’t be read', { error }));
  };
}

/**
 * Gives a function that opens the page where an application waits for the new terms to be accepted. They show there, and
 * the customer reads why they are asked again.
 */
export function useAskForNewTerms() {
  const dispatch = useAppDispatch();
  const renew = useAsyncLoader(useRenewTerms());
  return async (open: () => unknown) => {
    await renew();
    await open();
    dispatch(showErrorModal(explainUnsent(new NewTermsError())));
  };
}

type Found = OnboardingApplication | undefined;

/**
 * Gives a function that reads the application in hand anew, for whoever is about to submit it, and saves their last answers
 * in it. It fails where that can't be done any more, or would accept other terms than those that the page shows: which ones
 * the bank asks for may hang on the answers.
 */
export function useReadApplicationToSend() {
  const getShown = useLazySelector(selectApplication);
  const readApplication = useReadLatestApplication();
  const renewTerms = useRenewTerms();
  return async <Saved extends Found = Found>(
    save = async (found: Found): Promise<Saved> => found as Saved,
  ): Promise<Saved> => {
    const shown = getShown();
    const check = async <Read extends Found>(application: Read): Promise<Read> => {
      if (application?.status === ApplicationStatus.Expired) throw new ApplicationExpiredError();
      if (application && !isSubmitted(application) && termsOf(application) !== termsOf(shown)) {
        await renewTerms();
        throw new NewTermsError();
      }
      return application;
    };
    return check(await save(await check(await readApplication())));
  };
}

/** Gives a function that says why an application takes no more answers. */
export function useTellExpiry() {
  const dispatch = useAppDispatch();
  return () => dispatch(showErrorModal(explainUnsent(new ApplicationExpiredError())));
}

const termsOf = (application?: OnboardingApplication) =>
  (application?.people[0]?.tcs_required ?? [])
    .map(({ name, version }) => `${name} ${version}`)
    .sort()
    .join();
