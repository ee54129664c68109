import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Layout } from 'vantu-ui/templates/Layout';
import { formatAddress } from '@/core/forms/address/formatAddress';
import { AddressForm } from '@/core/forms/addressEntry/AddressForm';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { useAppSelector } from '@/core/store/hooks';
import { selectPosLoanHomeAddressV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { PosLoanOnboardingEditAddressScreenV2 } from '@/modules/onboardPosLoan/homeAddress/PosLoanOnboardingEditAddressScreenV2';
import { GalleryPage } from './GalleryPage';

type Routes = Pick<PosLoanOnboardingScreens, 'PosLoanOnboardingEditHomeAddressScreenV2'> & {
  Application: undefined;
  Plain: undefined;
};

const Stack = createNativeStackNavigator<Routes>();

/** The address of a pay-later application, without the application around it. */
export function GalleryHomeAddress() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <GalleryPage label="Home address" isOpen={isOpen} onClose={() => setIsOpen(false)}>
      <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
        <Stack.Screen name="Application" component={Application} />
        <Stack.Screen name="Plain" component={Plain} />
        <Stack.Screen
          name="PosLoanOnboardingEditHomeAddressScreenV2"
          component={PosLoanOnboardingEditAddressScreenV2}
          options={({ navigation }) => ({
            title: 'Home address',
            headerBackVisible: false,
            headerRight: createNavigationCloseButton({ onPress: navigation.goBack }),
          })}
        />
      </Stack.Navigator>
    </GalleryPage>
  );
}

function Application({ navigation }: NativeStackScreenProps<Routes, 'Application'>) {
  const stored = useAppSelector(selectPosLoanHomeAddressV2);
  const edit = () => navigation.navigate('PosLoanOnboardingEditHomeAddressScreenV2');
  return (
    <Layout
      footer={
        <>
          <Button onPress={edit} testID="edit">
            Edit
          </Button>
          <Button variant="tertiary" onPress={() => navigation.navigate('Plain')} testID="plain">
            Without suggestions
          </Button>
        </>
      }
    >
      <Text testID="stored-address">
        {stored?.verifiedAddress ? formatAddress(stored.verifiedAddress) : 'No address yet'}
      </Text>
    </Layout>
  );
}

const Plain = ({ navigation }: NativeStackScreenProps<Routes, 'Plain'>) => (
  <AddressForm
    header="Check your address"
    initialFormState={{ addressLine1: '218 Maple Street', city: 'Springdale', state: 'AR' }}
    altErrorMessages={{ addressLine2: 'There is no such apartment.' }}
    verifiedAddressError
    onSubmit={navigation.goBack}
  />
);
