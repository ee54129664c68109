import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { AddressFormTemplate } from '@/core/forms/addressEntry/AddressFormTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useWalletOnboardingBillingAddressValidation } from '@/domain/wallet/walletAddressValidation';
import type { PayLaterRoutes } from '../routes';
import './strings';

interface LinkDebitCardBillingAddressScreenProps {
  route: RouteProp<PayLaterRoutes, 'LinkDebitCardBillingAddress'>;
}

/** The address under which the card's bank knows the customer. */
export function LinkDebitCardBillingAddressScreen({
  route,
}: LinkDebitCardBillingAddressScreenProps) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterRoutes>>();
  const { validateMailingAddress } = useWalletOnboardingBillingAddressValidation();
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="backgroundPrimary">
      <AddressFormTemplate
        headerText={templateTs1('loanCardBillingAddress')}
        initialFormState={route.params.address}
        allowPOBoxes
        allowOriginalAddress
        validation={validateMailingAddress}
        onConfirm={(address) =>
          navigation.popTo(
            'LinkDebitCard',
            // The others stay as they are.
            { billingAddress: convertToAddress(address) } as PayLaterRoutes['LinkDebitCard'],
            { merge: true },
          )
        }
        onDismiss={navigation.goBack}
        product="Loans"
        testID="pay-later-billing-address"
      />
    </SafeAreaBox>
  );
}
