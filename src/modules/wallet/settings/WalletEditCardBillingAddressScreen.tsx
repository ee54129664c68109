/*
 * Lets the customer edit the billing address of one wallet card. The form starts from the address
 * in the route's params and hands the confirmed one to a local hook, which converts it, sends it
 * and then leaves the screen. On failure the screen stays open.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { AddressFormTemplate } from '@/core/forms/addressEntry/AddressFormTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useUpdateWalletCardAddressMutation } from '@/domain/wallet/haldenWalletApi';
import { useWalletOnboardingBillingAddressValidation } from '@/domain/wallet/walletAddressValidation';
import type { WalletRoutes } from '../routes';
import '@/components/addWalletCard/strings';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'EditCardBillingAddress'>;

export function WalletEditCardBillingAddressScreen({ navigation, route }: Props) {
  const { address, cardId } = route.params;
  const { validateMailingAddress } = useWalletOnboardingBillingAddressValidation();
  // The way back is handed in as the callback for success, so the hook itself knows nothing of
  // navigation. Dismissing the form uses the same way back without saving.
  const { save, isSaving } = useSaveBillingAddress(cardId, navigation.goBack);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="backgroundPrimary">
      <AddressFormTemplate
        headerText={templateTs1('walletEditBillingAddressTitle')}
        initialFormState={address}
        allowInitialValue={false}
        allowPOBoxes
        allowOriginalAddress
        validation={validateMailingAddress}
        isLoading={isSaving}
        onConfirm={(changed) => void save(changed)}
        onDismiss={navigation.goBack}
        product="Wallet"
        testID="wallet-billing-address"
      />
    </SafeAreaBox>
  );
}

function useSaveBillingAddress(card_id: string, onSaved: () => void) {
  const toast = useToast();
  const [update, { isLoading }] = useUpdateWalletCardAddressMutation();
  const save = async (address: FormAddress) => {
    // The mutation resolves to an object with an error instead of throwing, so the result has to
    // be checked; a try and catch would miss a refused request.
    const { error } = await update({ card_id, billing_address: convertToAddress(address) });
    // The form keeps what was entered.
    if (error) return;
    // Reached only without an error, so neither the way back nor the toast can follow a failed
    // save.
    onSaved();
    toast.show({ header: templateTs1('walletBillingAddressUpdated'), product: 'Wallet' });
  };
  return { save, isSaving: isLoading };
}
