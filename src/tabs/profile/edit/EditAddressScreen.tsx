import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { SafeAreaBox } from 'vantu-ui/atoms/SafeAreaBox';
import { AddressFormTemplate } from '@/core/forms/addressEntry/forms/AddressFormTemplate';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePersonalRecord } from '../details/usePersonalRecord';
import type { ProfileRoutes } from '../routes';
import { useAddressEdit } from './useAddressEdit';
import '../details/strings';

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
