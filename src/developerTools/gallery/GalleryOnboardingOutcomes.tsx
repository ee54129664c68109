import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { usePresentationFromConfig } from '@/components/onboarding/decisionPages/presentation';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import {
  clearOnboardingState,
  updateApplication,
  updateCardActivation,
  updatePartner,
  updateQuilletContext,
  updateShopperContext,
} from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { useAppDispatch } from '@/core/store/hooks';
import { useExistingAccountLinkedPresentationConfig } from '@/modules/onboarding/existingAccount/useExistingAccountLinkedPresentationConfig';
import { makeOnboardingStack } from '@/modules/onboarding/OnboardingStack';
import { QuilletOnboardingGrantConsentPresentation } from '@/modules/onboarding/quillet/consent/QuilletOnboardingGrantConsentPresentation';
import type { OnboardingRoutes } from '@/modules/onboarding/routes';
import { GalleryPage } from './GalleryPage';

type Routes = {
  Welcome: undefined;
  Onboarding: { screen: string };
  Consent: { context: QuilletContext };
  ExistingAccountLinked: undefined;
};
const Stack = createNativeStackNavigator<Routes>();
const OnboardingStack = makeOnboardingStack({});

/** The pages between which an application begins and ends, for each partner that has one of its own. */
export const GalleryOnboardingOutcomes = () => (
  <GalleryPage label="Outcomes">
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Welcome" component={Outcomes} />
      <Stack.Screen name="Onboarding" component={OnboardingStack} />
      <Stack.Screen name="Consent" component={Consent} />
      <Stack.Screen name="ExistingAccountLinked" component={ExistingAccountLinked} />
    </Stack.Navigator>
  </GalleryPage>
);

/** Where customers of the partner's service desk begin. */
const Consent = ({ route, navigation }: NativeStackScreenProps<Routes, 'Consent'>) => (
  <QuilletOnboardingGrantConsentPresentation
    context={route.params.context}
    isButtonLoading={false}
    checkDepositOnboardingMinimum="$40"
    onGrantConsentAndContinue={navigation.goBack}
    unavailable={null}
  />
);

/** What is told after the partner has heard of the account. */
const ExistingAccountLinked = () =>
  usePresentationFromConfig(useExistingAccountLinkedPresentationConfig());

/** Those who have pages of their own, and one who hasn't. */
const PARTNERS: Partner[] = ['GROVANE_SHOPPER', 'GROVANE_ASSOCIATE', 'ORRIN'];

const CONTEXTS: QuilletContext[] = ['CHECK', 'GENERIC', 'GLOBAL_TRANSFER'];

type Outcome = [
  screen: keyof OnboardingRoutes,
  status: ApplicationStatus,
  partner?: Partner,
  context?: QuilletContext,
];

const OUTCOMES: Outcome[] = [
  ['OrganicApplicationReviewScreen', 'APPLICATION_STARTED'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_RETAIL'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_SHOPPER'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_ASSOCIATE'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'GROVANE_TESSEL'],
  ['OnboardingApplicationApprovedScreen', 'APPLICATION_APPROVED', 'ORRIN'],
  ['ApplicationDeniedScreen', 'APPLICATION_DENIED'],
  ['ApplicationDeniedScreen', 'APPLICATION_DENIED', 'GROVANE_RETAIL'],
  ['ApplicationDeniedScreen', 'APPLICATION_DENIED', 'GROVANE_TESSEL'],
  ...CONTEXTS.flatMap((context): Outcome[] => [
    [
      'QuilletOnboardingSuccessfulScreen',
      'APPLICATION_APPROVED',
      'GROVANE_MONEY_SERVICES',
      context,
    ],
    [
      'QuilletOnboardingApplicationDeniedScreen',
      'APPLICATION_DENIED',
      'GROVANE_MONEY_SERVICES',
      context,
    ],
  ]),
  ['VantuCashAutoLinkedAccountScreen', 'APPLICATION_APPROVED', 'GROVANE_TESSEL'],
  ['ExistingAccountSSNMismatch', 'APPLICATION_STARTED', 'GROVANE_SHOPPER'],
  ['ManualReviewRequiredScreen', 'APPLICATION_MANUAL_REVIEW_REQUIRED'],
  ['EmployerDataRequestedScreen', 'APPLICATION_EMPLOYER_DATA_REQUESTED'],
  ['ContactCustomerServiceScreen', 'APPLICATION_STARTED'],
  ['OnboardingActivateCardLanding', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardDetails', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardInfo', 'APPLICATION_STARTED', 'GROVANE_RETAIL'],
  ['OnboardingActivateCardSetPin', 'APPLICATION_APPROVED', 'GROVANE_RETAIL'],
];

function Outcomes({ navigation }: NativeStackScreenProps<Routes, 'Welcome'>) {
  const dispatch = useAppDispatch();
  const open = ([screen, status, partner, context]: Outcome) => {
    dispatch(clearOnboardingState());
    if (partner) dispatch(updatePartner(partner));
    if (context) dispatch(updateQuilletContext(context));
    dispatch(updateShopperContext('LOGGED_IN'));
    dispatch(updateCardActivation({ funding_amount: 50, incomm_id: 'card' }));
    dispatch(
      updateApplication({
        application_id: 'sample',
        status,
        people: [{ person_id: 'sample', first_name: 'Nadia' }],
        last_updated: '',
        referral_context: { partner, context },
      }),
    );
    navigation.navigate('Onboarding', { screen });
  };
  return (
    <ScrollLayout>
      {OUTCOMES.map((outcome) => {
        const [screen, , ...situation] = outcome;
        const name = [screen, ...situation].filter(Boolean).join(' ');
        return (
          <Button key={name} onPress={() => open(outcome)} testID={name}>
            {name}
          </Button>
        );
      })}
      {PARTNERS.map((partner) => (
        <Button
          key={partner}
          onPress={() => {
            dispatch(clearOnboardingState());
            dispatch(updatePartner(partner));
            navigation.navigate('ExistingAccountLinked');
          }}
        >
          {`ExistingAccountLinked ${partner}`}
        </Button>
      ))}
      {CONTEXTS.map((context) => (
        <Button key={context} onPress={() => navigation.navigate('Consent', { context })}>
          {`Consent ${context}`}
        </Button>
      ))}
    </ScrollLayout>
  );
}
