import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import {
  filterForRequiredTCS,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetCreditScoreApplicationByApplicationIdQuery,
  useSubmitCreditScoreApplicationMutation,
} from '@/domain/creditInsights/creditScoreApplicationApi';
import { creditScoreLogger as logger } from '@/domain/creditInsights/creditScoreLogger';
import {
  selectCreditScoreOnboardingApplicationId,
  selectIsCrewlineCreditScoreOnboarding,
} from '@/domain/creditInsights/creditScoreOnboardingSlice';
import type { CreditScoreApplication } from '@/domain/creditInsights/endpoints';
import { useAwaitNewScore } from '@/domain/creditInsights/useAwaitNewScore';
import { useStartCreditScoreApplication } from '@/domain/creditInsights/useStartCreditScoreApplication';
import { type Applicant, useSaveApplicant } from '@/domain/onboarding/answers/useSaveApplicant';
import { NotSavedError } from '@/domain/onboarding/onboardingErrors';
import { useGetProfileUser } from '@/domain/onboarding/signUp/profileByScope';
import { failedToSend } from '@/domain/onboarding/submission/applicationInDoubt';
import { isWeb } from '@/platform/os';
import type { PasscodeScreen } from '../routes';
import '../strings';

type Options = {
  /** Where the stack asks newcomers for a passcode. */
  passcodeScreen: PasscodeScreen;
  /** What the log says of a failure. */
  failureLog?: string;
};

const SUBMIT_FAILED = 'Error while submitting form';

/**
 * What the last question does: it shows the terms, saves what was changed, sends the application and leads to what
 * was decided.
 */
export function useScoreSubmission({ passcodeScreen, failureLog = SUBMIT_FAILED }: Options) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dispatch = useAppDispatch();
  const { application, terms, isWaiting, reload } = useApplication();
  const save = useSaveApplicant(logger);
  const [send] = useSubmitCreditScoreApplicationMutation();
  const openOutcome = useOutcome({ passcodeScreen });
  const { data: profile } = useGetProfileUser();
  const end = (goOn: () => unknown) => () => {
    goOn();
    dispatch(clearOnboardingState());
  };
  const runUnderWave = useSubmissionWave({
    logger,
    failureLog,
    color: 'productCreditScorePrimary',
    sendingText: templateTs1('creditScoreLoadingText', {
      firstName: profile?.first_name ? `, ${profile.first_name}` : '',
    }),
    finishedText: templateTs1('creditScoreLoadingFinishedText'),
    waitingText: templateTs1('creditScoreWaitingText'),
    // Only whoever is signed in waits for the score here.
    onTimedOut: end(() => navigation.navigate('CreditScoreOnboardingGenericErrorScreen')),
  });

  /** Answers what wasn't saved; nothing is sent then. */
  const submit = async (changes: Applicant = {}) => {
    if (!application || !terms) {
      void reload();
      dispatch(showErrorModal({ subheaderText: templateTs1('creditScoreTermsMissing') }));
      return undefined;
    }
    let notSaved: NotSavedError['fields'] | undefined;
    await runUnderWave(async () => {
      await save(changes).catch((error: unknown) => {
        if (error instanceof NotSavedError) notSaved = error.fields;
        throw error;
      });
      const { application_id, required_tcs } = application;
      const reply = await send({ application_id, accepted_tcs: required_tcs })
        .unwrap()
        .catch((error: unknown) => {
          logger.error('Failed to submit credit score application', { error });
          return failedToSend(error);
        });
      const isApproved = reply.application.state === 'APPROVED';
      return { isApproved, goOn: end(await openOutcome(reply.application)) };
    });
    return notSaved;
  };
  return { terms: terms ?? [], isWaiting, submit };
}

/** The application under way, and what it asks to agree to, which nobody does unseen. */
function useApplication() {
  const userId = useAppSelector(selectUserId);
  const application_id = useAppSelector(selectCreditScoreOnboardingApplicationId) ?? '';
  const getUtms = useLazySelector(selectAllUtmsWithValue);
  const start = useStartCreditScoreApplication();
  const query = useGetCreditScoreApplicationByApplicationIdQuery(
    { application_id },
    { skip: !application_id },
  );
  const documents = useGetUserTermsAndConditionsQuery({ userId });
  const application = query.data?.application;
  return {
    application,
    terms:
      application &&
      documents.data &&
      filterForRequiredTCS(documents.data, application.required_tcs),
    isWaiting: query.isFetching || documents.isFetching,
    reload: async () => {
      if (!documents.data) void documents.refetch();
      if (!application_id) await start({ attribution: getUtms() }).catch(() => {});
      else if (!application) void query.refetch();
    },
  };
}

function useOutcome({ passcodeScreen }: Pick<Options, 'passcodeScreen'>) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const getSignInStatus = useLazySelector(selectSignInStatus);
  const getIsCrewline = useLazySelector(selectIsCrewlineCreditScoreOnboarding);
  const awaitNewScore = useAwaitNewScore(logger);
  return async ({ state }: CreditScoreApplication) => {
    if (state !== 'APPROVED') {
      return () => navigation.navigate('CreditScoreOnboardingDeclinedScreen');
    }
    if (getSignInStatus() === 'signedIn') return awaitNewScore();
    if (getIsCrewline()) {
      return () => navigation.navigate('CreditScoreOnboardingCREWLINEApplicationApprovedScreen');
    }
    return () =>
      isWeb()
        ? navigation.navigate('CreditScoreOnboardingWebApplicationApprovedScreen', {
            passcodeScreen,
          })
        : navigation.navigate(passcodeScreen);
  };
}
