import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { WalletProfileForm } from '@/modules/onboardWallet/checkout/profile/WalletProfileForm';
import { GalleryPage } from './GalleryPage';
import '@/components/onboarding/strings';

const PROFILE = {
  firstName: 'Nadia',
  lastName: 'Newman',
  email: 'nadia.newman@example.com',
  homeAddress: {
    addressLine1: '218 Maple Street',
    addressLine2: '',
    city: 'Springfield',
    state: 'IL',
    postalCode: '62704',
  },
};
const WAIT_MS = 2000;

const Stack = createNativeStackNavigator();

/** Its e-mail address is always refused. */
export const GalleryConfirmProfile = () => (
  <GalleryPage label="Profile">
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="ConfirmProfile" component={ConfirmProfile} />
    </Stack.Navigator>
  </GalleryPage>
);

/** What shoppers look over who are known already, as slowly as it may come. */
function ConfirmProfile() {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  useLoader({ isLoading, variant: 'opaque' });
  if (isLoading) return null;
  return (
    <WalletProfileForm
      title={templateTs1('onboardingReviewTitle')}
      known={PROFILE}
      showsNames
      onSubmit={async () => {
        await delay(WAIT_MS);
        return ['email'];
      }}
      testID="confirm-profile"
    />
  );
}
