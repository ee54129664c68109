import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { ApplicationProgress } from '@/components/onboarding/ApplicationTitle';
import {
  AuthForOnboardingProvider,
  useAuthForOnboardingContext,
} from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { AuthForOnboardingStack } from '@/components/onboarding/auth/AuthForOnboardingStack';
import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { checkingName } from '@/components/onboarding/banking/checkingName';
import { ExitSpeedbumpModal } from '@/components/onboarding/ExitSpeedbumpModal';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { baseLogger } from '@/core/logger/baseLogger';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { GalleryPage } from './GalleryPage';

type Routes = {
  Welcome: undefined;
  AuthForOnboarding: AuthForOnboardingParams;
  NextStep: { customer: string };
  SetPasscode: undefined;
  ExitSpeedbumpModal: undefined;
};

const Stack = createNativeStackNavigator<Routes>();

/** Plays a product whose onboarding has customers sign in on the way. */
export const GalleryAuthForOnboarding = () => (
  <GalleryPage label="A product’s onboarding">
    <ApplicationProgress name={checkingName({ testID: 'gallery-progress-bar' })} steps={[]}>
      <AuthForOnboardingProvider>
        <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
          <Stack.Screen name="Welcome" component={FirstStep} />
          <Stack.Screen
            name="AuthForOnboarding"
            component={AuthForOnboardingStack}
            options={{ headerShown: false }}
          />
          <Stack.Screen name="NextStep" component={NextStep} />
          <Stack.Screen name="SetPasscode" component={SetPasscode} />
          <Stack.Screen
            name="ExitSpeedbumpModal"
            component={ExitSpeedbumpModal}
            options={DIALOG_PAGE}
          />
        </Stack.Navigator>
      </AuthForOnboardingProvider>
    </ApplicationProgress>
  </GalleryPage>
);

function FirstStep({ navigation }: NativeStackScreenProps<Routes, 'Welcome'>) {
  const auth = useAuthForOnboardingContext();
  const dispatch = useAppDispatch();
  const goOnAs = (customer: string) => async () => navigation.navigate('NextStep', { customer });
  const start = () => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: goOnAs('New customer'),
      onUnrecoverableError: () => dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: goOnAs('Signed in with the passcode'),
      onExistingUserEnteredNonPasscodeSecondFactor: goOnAs('Signed in without a passcode'),
    });
    auth.setAuthForOnboardingProduct('vantu_banking');
    auth.setAuthForOnboardingLogger(baseLogger.extend('Gallery'));
    navigation.navigate('AuthForOnboarding', { step: 1, totalSteps: 4 });
  };
  return (
    <Layout
      footer={
        <Button onPress={start} testID="start-auth-for-onboarding">
          Open an account
        </Button>
      }
    />
  );
}

function NextStep({ route, navigation }: NativeStackScreenProps<Routes, 'NextStep'>) {
  return (
    <Layout
      footer={
        <Button onPress={() => navigation.navigate('SetPasscode')} testID="to-set-passcode">
          Set a passcode
        </Button>
      }
    >
      <CopyHeader title={route.params.customer} />
    </Layout>
  );
}

function SetPasscode({ navigation }: NativeStackScreenProps<Routes, 'SetPasscode'>) {
  return (
    <SetPasscodeInOnboardingBaseScreen
      onSetPasscodeSuccess={() => navigation.replace('NextStep', { customer: 'Passcode set' })}
      testIDBase="gallery"
    />
  );
}
