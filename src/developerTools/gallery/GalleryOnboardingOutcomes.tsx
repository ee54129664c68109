import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { Modal } from 'react-native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import {
  clearOnboardingState,
  updateApplication,
  updateCardActivation,
  updatePartner,
  updateShopperContext,
} from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { useAppDispatch } from '@/core/store/hooks';
import { makeOnboardingStack } from '@/modules/onboarding/OnboardingStack';
import type { OnboardingRoutes } from '@/modules/onboarding/routes';

type Routes = { Welcome: undefined; Onboarding: { screen: string } };
const Stack = createNativeStackNavigator<Routes>();
const OnboardingStack = makeOnboardingStack({});

/** Every page on which an application can end, for each partner that has one of its own. */
export const GalleryOnboardingOutcomes = () => (
  <Modal visible aria-label="Outcomes">
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Welcome" component={Outcomes} />
      <Stack.Screen name="Onboarding" component={OnboardingStack} />
    </Stack.Navigator>
  </Modal>
);

type Outcome = [screen: keyof OnboardingRoutes, status: ApplicationStatus, partner?: Partner];

const OUTCOMES: Outcome[] = [
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_RETAIL'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_SHOPPER'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_ASSOCIATE'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_TESSEL'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'ORRIN'],
  ['ApplicationDeniedScreen', 'APPLICATION_DENIED'],
  ['ApplicationDeniedScreen', 'APPLICATION_DENIED', 'GROVANE_RETAIL'],
  ['ManualReviewRequiredScreen', 'APPLICATION_MANUAL_REVIEW_REQUIRED'],
  ['EmployerDataRequestedScreen', 'APPLICATION_EMPLOYER_DATA_REQUESTED'],
  ['ContactCustomerServiceScreen', 'APPLICATION_STARTED'],
  ['IdentityVerificationSoftStepUpScreen', 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED'],
  ['OnboardingActivateCardLanding', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardDetails', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardInfo', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardSetPin', 'APPLICATION_APPROVED', 'GROVANE_RETAIL'],
];

function Outcomes({ navigation }: NativeStackScreenProps<Routes, 'Welcome'>) {
  const dispatch = useAppDispatch();
  const open = ([screen, status, partner]: Outcome) => {
    dispatch(clearOnboardingState());
    if (partner) dispatch(updatePartner(partner));
    dispatch(updateShopperContext('LOGGED_IN'));
    dispatch(updateCardActivation({ funding_amount: 50, incomm_id: 'card' }));
    dispatch(
      updateApplication({
        application_id: 'sample',
        status,
        people: [{ person_id: 'sample', first_name: 'Nadia' }],
        last_updated: '',
      }),
    );
    navigation.navigate('Onboarding', { screen });
  };
  return (
    <ScrollLayout>
      {OUTCOMES.map((outcome) => {
        const name = [outcome[0], outcome[2]].filter(Boolean).join(' ');
        return (
          <Button key={name} onPress={() => open(outcome)} testID={name}>
            {name}
          </Button>
        );
      })}
    </ScrollLayout>
  );
}
