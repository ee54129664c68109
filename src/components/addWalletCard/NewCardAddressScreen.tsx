/*
 * Lets the customer edit the billing address for a card that is being added, and hands the result
 * to the screen below in the stack. Confirming returns there with a billingAddress param;
 * dismissing goes back without one.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { AddressFormTemplate } from '@/core/forms/addressEntry/AddressFormTemplate';
import type { ApplicationAddress } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useWalletOnboardingBillingAddressValidation } from '@/domain/wallet/walletAddressValidation';
import './strings';

interface NewCardAddressScreenProps {
  navigation: NavigationProp<ParamListBase> & {
    /**
     * The type accepts only merge: true, because without merging the new params would replace
     * those of the screen below instead of joining them.
     */
    popTo(name: string, params: object, options: { merge: true }): void;
  };
  route: { key: string; params: { address?: ApplicationAddress } };
}

/** Lies over the screen on which a card is being added, which keeps what was typed there. */
export function NewCardAddressScreen({ navigation, route }: NewCardAddressScreenProps) {
  const { validateMailingAddress } = useWalletOnboardingBillingAddressValidation();
  const { routes } = navigation.getState();
  // The route just before this one: with this screen at index 2, it is the one at index 1. If
  // there is none, below is undefined and confirming doesn't navigate.
  const below = routes[routes.findIndex(({ key }) => key === route.key) - 1];
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="backgroundPrimary">
      <AddressFormTemplate
        headerText={templateTs1('walletEditBillingAddressTitle')}
        initialFormState={route.params.address}
        allowPOBoxes
        allowOriginalAddress
        validation={validateMailingAddress}
        onConfirm={(address) =>
          below &&
          navigation.popTo(
            below.name,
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
