import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DisclaimerTextWithLink } from 'vantu-ui/molecules/disclaimers';
import { useStepOf } from '@/components/onboarding/ApplicationTitle';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import type { Names } from '@/components/onboarding/NameFields';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import {
  selectApplication,
  selectIncomingPhoneNumber,
} from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { getSession } from '@/core/session/getSession';
import { config } from '@/core/settings/config';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isSubmitted } from '@/domain/onboarding/arrivals';
import { useUpdateNameIfNeeded } from '@/domain/onboarding/banking/useUpdateNameIfNeeded';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useOpenFoundAccount } from '@/domain/onboarding/signUp/useOpenFoundAccount';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import { useResumePartnerVisit } from '@/domain/onboarding/signUp/useResumePartnerVisit';
import { useHandleStartPartnerApplication } from '@/domain/onboarding/useHandleStartPartnerApplication';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import type { GrovaneShopperRoutes } from '../routes';
import './strings';

const grovaneShopperLogger = new EnhancedLogger({
  namespace: 'GrovaneShopperOnboarding',
  teamTag: 'DOR',
}).setContext({ product_intent: PRODUCT_TYPES.VANTU_BANKING, feature_version: 'v2' });

export function GrovaneShopperName() {
  const [submit, isBusy] = useNameStep();
  return (
    <BankingNameStep
      analyticsKey="OnboardBankingNameSubmitButton"
      onSubmit={submit}
      isBusy={isBusy}
      disclaimer={<Disclaimer />}
      testID="grovane-shopper-name"
    />
  );
}

/** What the button does, and whether it is at work: whoever comes back from the next page corrects the name. */
function useNameStep() {
  const getApplication = useLazySelector(selectApplication);
  const signInFirst = useSignInFirst();
  const [correctName, isCorrecting] = useStepTask(useSaveName());
  const submit = (names: Names) => {
    const application = getApplication();
    if (application) correctName({ ...names, application });
    else signInFirst(names);
  };
  return [submit, isCorrecting] as const;
}

/** Gives a function that opens the sign-in, and tells it where each of its ends leads. */
function useSignInFirst() {
  const navigation = useNavigation<NavigationProp<GrovaneShopperRoutes>>();
  const dispatch = useAppDispatch();
  const begin = useBeginApplication();
  const openFoundAccount = useOpenFoundAccount();
  const replaceScreen = useReplaceScreen();
  const resumePartnerVisit = useResumePartnerVisit();
  const auth = useAuthForOnboardingContext();
  const progress = useStepOf('AuthForOnboarding');
  const getKnownNumber = useLazySelector(selectIncomingPhoneNumber);
  return (names: Names) => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: () => begin(names),
      onUnrecoverableError: () => void dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: openFoundAccount,
      onExistingUserEnteredNonPasscodeSecondFactor: async () => {
        const session = await getSession();
        if (session && (await resumePartnerVisit(session))) return;
        replaceScreen('SetPasscode', { inAccountRecovery: true });
      },
    });
    auth.setAuthForOnboardingProduct(PRODUCT_TYPES.VANTU_BANKING);
    auth.setAuthForOnboardingLogger(grovaneShopperLogger);
    navigation.navigate('AuthForOnboarding', {
      ...progress,
      prefilledPhoneNumber: getKnownNumber(),
    });
  };
}

/** Gives a function that begins the partner's application, or opens what has become of one. */
function useBeginApplication() {
  const navigation = useNavigation<NavigationProp<GrovaneShopperRoutes>>();
  const { exitAuthForOnboarding } = useAuthForOnboardingContext();
  const { handleStartPartnerApplication } = useHandleStartPartnerApplication();
  const saveName = useSaveName();
  return async (names: Names) => {
    try {
      const partner = Partner.GROVANE_SHOPPER;
      const application = await handleStartPartnerApplication(partner);
      if (isSubmitted(application)) {
        openOnboardingRoute(navigation, determineState({ application, partner }));
      } else {
        await saveName({ ...names, application });
      }
      exitAuthForOnboarding(navigation);
    } catch (error) {
      grovaneShopperLogger.error('Create application and update name failed', { err: error });
      throw error;
    }
  };
}

function useSaveName() {
  const navigation = useNavigation<NavigationProp<GrovaneShopperRoutes>>();
  const updateName = useUpdateNameIfNeeded();
  return async (update: Names & { application: OnboardingApplication }) => {
    await updateName(update);
    navigation.navigate('GrovaneShopperContactInfo');
  };
}

const Disclaimer = () => (
  <Text>
    <DisclaimerTextWithLink
      textVariant="body-s-regular"
      disclaimerParts={[
        templateTs1('grovaneShopperNameDisclaimerPart1'),
        {
          text: templateTs1('grovaneShopperNameDisclaimerPart2'),
          url: config.VANTU_TERMS_OF_SERVICE,
          testID: 'grovane-shopper-name-disclaimer-terms-and-conditionslink',
        },
        templateTs1('grovaneShopperNameDisclaimerPart3'),
        {
          text: templateTs1('grovaneShopperNameDisclaimerPart4'),
          url: config.TAMLO_PRIVACY_POLICY,
          testID: 'grovane-shopper-name-disclaimer-privacy-policy-link',
        },
      ]}
      onPress={openUrlInBrowser}
    />
  </Text>
);
