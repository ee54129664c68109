/*
 * Shows an address form filled from the route's `address` and carries a confirmed result back to
 * 'AddCardScreen'. The form template takes the validator from the hook and calls `onConfirm`,
 * where the form's address is converted before it travels as the `billingAddress` route param.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { AddressFormTemplate } from '@/core/forms/addressEntry/AddressFormTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useWalletOnboardingBillingAddressValidation } from '@/domain/wallet/walletAddressValidation';
import type { WalletRoutes } from '../routes';
import '../settings/strings';

type Props = NativeStackScreenProps<WalletRoutes, 'AddCardBillingAddress'>;

/** Lies over the screen on which a card is being added, which keeps what was typed there. */
export function WalletBillingAddressConfirmationScreen({ navigation, route }: Props) {
  const { validateMailingAddress } = useWalletOnboardingBillingAddressValidation();
  // `merge: true` adds `billingAddress` to the params 'AddCardScreen' already has; without it they
  // would be replaced. Dismissing just goes back, so those params stay as they were.
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="backgroundPrimary">
      <AddressFormTemplate
        headerText={templateTs1('walletEditBillingAddressTitle')}
        initialFormState={route.params.address}
        allowPOBoxes
        allowOriginalAddress
        validation={validateMailingAddress}
        onConfirm={(address) =>
          navigation.popTo(
            'AddCardScreen',
            { billingAddress: convertToAddress(address) },
            { merge: true },
          )
        }
        onDismiss={navigation.goBack}
        product="Wallet"
        testID="add-card-billing-address"
      />
    </SafeAreaBox>
  );
}
