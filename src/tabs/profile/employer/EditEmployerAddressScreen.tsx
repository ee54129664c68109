import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  type AddressFormSchema,
  convertFormAddressToApplicationAddress,
} from '@/core/forms/address/addressShapes';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useUpdateProfileUserMutation } from '@/domain/invest/investApi';
import { EmployerAddressForm } from '@/modules/invest/EmployerAddressForm';
import { useProfileNavigation } from '../useProfileNavigation';
import { useEmployerAddress } from './useEmployerAddress';
import './strings';

const logger = new EnhancedLogger({ namespace: 'EditEmployerAddressScreen', teamTag: 'INVST' });

export function EditEmployerAddressScreen() {
  const { popTo } = useProfileNavigation();
  const { address } = useEmployerAddress();
  const [update, { isLoading }] = useUpdateProfileUserMutation();
  const toast = useToast();
  useScreenFocusTimer('EditEmployerAddress');

  const save = async (entered: AddressFormSchema) => {
    const { country_code, ...employer_address } = convertFormAddressToApplicationAddress(entered);
    try {
      await update({ employer_address }).unwrap();
    } catch (error) {
      logger.error('Error updating employer address', { error });
      return;
    }
    toast.show({ header: templateTs1('profileDetailsEmployerAddressUpdated'), product: 'Brand' });
    popTo('ProfileDetails');
  };
  return (
    <EmployerAddressForm
      initialAddress={address}
      allowPoBoxes={false}
      buttonText={templateTs1('done')}
      buttonColor="productBrand"
      buttonAnalytics="ProfileEditEmployerAddressButton"
      isLoading={isLoading}
      onSubmit={(entered) => void save(entered)}
      testID="edit-employer-address-form"
    />
  );
}
