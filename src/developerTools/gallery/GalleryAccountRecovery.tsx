import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Layout } from 'vantu-ui/templates/Layout';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { updateApplication } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import {
  type AccountRecoveryMergeEntryPoint,
  useAccountRecoveryMerge,
} from '@/domain/onboarding/accountMerge/useAccountRecoveryMerge';
import { AccountRecoveryStack } from '@/modules/signIn/recovery/AccountRecoveryStack';
import type {
  AccountRecoveryRoutes,
  AccountRecoveryStackRoutes,
} from '@/modules/signIn/recovery/routes';
import { LandingTabs } from '@/tabs/landing/LandingTabs';
import type { LandingRoutes } from '@/tabs/landing/routes';
import { GalleryPage } from './GalleryPage';

type Routes = AccountRecoveryStackRoutes & LandingRoutes & { Application: undefined };

const Stack = createNativeStackNavigator<Routes>();

/** An application with another account's details. Needs a customer who is signed in. */
export const GalleryAccountRecovery = () => (
  <GalleryPage label="Account recovery">
    <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
      <Stack.Screen name="Application" component={Application} />
      <Stack.Screen
        name="AccountRecovery"
        component={AccountRecoveryStack}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="Landing" component={LandingTabs} options={{ headerShown: false }} />
    </Stack.Navigator>
  </GalleryPage>
);

/** The details of the demo customer who has a checking account only. */
const APPLICATION: OnboardingApplication = {
  application_id: 'gallery-application',
  status: 'APPLICATION_STARTED',
  last_updated: '2025-01-01T00:00:00Z',
  people: [
    {
      person_id: 'gallery-person',
      first_name: 'Carlos',
      last_name: 'Reyes',
      email: 'carlos@example.org',
      phone_number: '+12125550102',
      dob: '1990-05-17',
      ssn: '123454321',
      address: {
        address1: '12 Orchard Road',
        city: 'Springdale',
        state: 'AR',
        postal_code: '72764',
        country_code: 'USA',
      },
    },
  ],
};

/** Each button applies from another place, or opens a page that is hard to come by. */
const APPLY: Record<string, AccountRecoveryMergeEntryPoint> = {
  'Apply for checking': 'walletDDACrossSell',
  'Apply for a credit score': 'walletCreditScoreCrossSell',
  'Apply as a new customer': 'onboarding',
};
const PAGES: (keyof AccountRecoveryRoutes)[] = [
  'ConfirmEmailAccountRecoveryMergeCreditScore',
  'AccountRecoveryMergeTerminal',
  'AccountRecoveryMergeTimeout',
  'ContactCustomerService',
];

function Application({ navigation }: NativeStackScreenProps<Routes, 'Application'>) {
  const dispatch = useAppDispatch();
  const { confirmAccountRecoveryWithEntryPoint } = useAccountRecoveryMerge();
  const open = (screen: keyof AccountRecoveryRoutes) =>
    navigation.navigate('AccountRecovery', { screen });

  const apply = async (entryPoint: AccountRecoveryMergeEntryPoint) => {
    dispatch(updateApplication(APPLICATION));
    const isRequired = await confirmAccountRecoveryWithEntryPoint(entryPoint);
    if (isRequired) open('ConfirmEmailAccountRecoveryMerge');
  };
  return (
    <Layout
      footer={
        <>
          {Object.entries(APPLY).map(([label, entryPoint]) => (
            <Button key={label} onPress={() => void apply(entryPoint)} testID={entryPoint}>
              {label}
            </Button>
          ))}
          {PAGES.map((page) => (
            <Button key={page} variant="tertiary" onPress={() => open(page)} testID={page}>
              {page}
            </Button>
          ))}
        </>
      }
    />
  );
}
