/*
 * Lets the customer correct the address and has it checked before going on. The page calls verify
 * with what was entered, and the choice that comes of it becomes the parameters of SelectAddress.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EditCardAddressPage } from '@/components/cardAddress/EditCardAddressPage';
import { baseLogger } from '@/core/logger/baseLogger';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { DebitCardRoutes } from '../routes';

type Props = NativeStackScreenProps<DebitCardRoutes, 'EditDebitCardMailingAddress'>;

const logger = baseLogger.extend('Edit Debit Card Mailing Address');

export function EditDebitCardMailingAddress({ navigation, route }: Props) {
  // The trigger resolves with data or an error, so a failed check reaches the page as undefined.
  const [verify] = useProfileCommandVerifyAddressMutation();
  return (
    <EditCardAddressPage
      initialAddress={route.params.address}
      product="Cash"
      verify={async (address) => (await verify({ address, address_type: 'MAILING' })).data}
      onVerified={(choice) => navigation.navigate('SelectAddress', choice)}
      logger={logger}
      testID="edit-debit-card-mailing-address-form"
    />
  );
}
