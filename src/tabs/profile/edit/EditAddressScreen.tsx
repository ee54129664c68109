import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { convertToAddress, type FormAddress } from '@/core/forms/address/addressShapes';
import { AddressFormTemplate } from '@/core/forms/addressEntry/AddressFormTemplate';
import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { type AddressType, ProfilePIIUpdateStatus } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useUpdateProfileUserOpenHomeAddressMutation,
  useUpdateProfileUserOpenMailingAddressMutation,
  useUpdateProfileUserRestrictedHomeAddressMutation,
  useUpdateProfileUserRestrictedMailingAddressMutation,
} from '@/domain/profile/addressCommands';
import { useCanUseCommercialHomeAddress } from '@/domain/profile/useCanUseCommercialHomeAddress';
import { usePersonalRecord } from '../details/usePersonalRecord';
import type { ProfileRoutes } from '../routes';
import '../details/strings';
import './strings';

type Props = NativeStackScreenProps<ProfileRoutes, 'EditAddress'>;

export function EditAddressScreen({ route, navigation }: Props) {
  const type = route.params?.type ?? 'HOME';
  const { homeAddress, mailingAddress } = usePersonalRecord();
  const { validation, isSaving, save } = useAddressEdit(type, navigation.goBack);
  useScreenFocusTimer(route.name);
  return (
    <SafeAreaBox flex={1} edges={['bottom']} backgroundColor="backgroundPrimary">
      <AddressFormTemplate
        headerText={
          type === 'HOME'
            ? templateTs1('profileDetailsHomeAddressHeader')
            : templateTs1('profileDetailsMailingAddressHeader')
        }
        initialFormState={type === 'HOME' ? homeAddress : mailingAddress}
        allowInitialValue={false}
        allowPOBoxes={type === 'MAILING'}
        allowOriginalAddress
        validation={validation}
        isLoading={isSaving}
        onConfirm={(address) => void save(address)}
        onDismiss={navigation.goBack}
        testID="edit-address"
      />
    </SafeAreaBox>
  );
}

/** Checks and saves one of the customer's addresses. */
function useAddressEdit(type: AddressType, onSaved: () => void) {
  const isHome = type === 'HOME';
  const [verify] = useProfileCommandVerifyAddressMutation();
  const isOpen = useGetProfileUserQuery().data?.pii_update_status === ProfilePIIUpdateStatus.OPEN;
  const openHome = useUpdateProfileUserOpenHomeAddressMutation();
  const openMailing = useUpdateProfileUserOpenMailingAddressMutation();
  const lockedHome = useUpdateProfileUserRestrictedHomeAddressMutation();
  const lockedMailing = useUpdateProfileUserRestrictedMailingAddressMutation();
  const [updateHome, home] = isOpen ? openHome : lockedHome;
  const [updateMailing, mailing] = isOpen ? openMailing : lockedMailing;
  const toast = useToast();

  const request = ({ address }: Pick<Parameters<typeof verify>[0], 'address'>) =>
    verify({ address, address_type: type }).unwrap();
  const mayBeBusiness = useCanUseCommercialHomeAddress();
  const homeValidation = useDefaultHomeAddressValidation({
    request,
    validationOptOuts: mayBeBusiness ? ['COMMERCIAL'] : [],
  });
  const mailingValidation = useDefaultMailingAddressValidation({ request });

  const save = async (entered: FormAddress) => {
    const address = convertToAddress(entered);
    const reply = await (isHome ? updateHome(address) : updateMailing(address));
    // A failure has been shown, and the form keeps what was entered.
    if (reply.error) return;
    onSaved();
    toast.show({
      header: isHome ? templateTs1('homeAddressUpdated') : templateTs1('mailingAddressUpdated'),
      product: 'Brand',
    });
  };
  return {
    validation: isHome ? homeValidation : mailingValidation,
    isSaving: home.isLoading || mailing.isLoading,
    save,
  };
}
