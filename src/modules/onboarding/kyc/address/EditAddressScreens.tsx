import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { OnboardingPage } from '@/components/onboarding/OnboardingPage';
import {
  AddressCheckDialogs,
  AddressCheckFailure,
} from '@/core/forms/addressEntry/AddressConfirmation';
import { AddressFormBase, AddressSubmitButton } from '@/core/forms/addressEntry/AddressFormBase';
import { useAddressForm } from '@/core/forms/addressEntry/useAddressForm';
import { useConfirmAddress } from '@/core/forms/addressEntry/useConfirmAddress';
import type { AddressType } from '@/core/profile/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { OnboardingRoutes } from '../../routes';
import { useStepColors } from '../useStepColors';
import { useApplicationAddress } from './useApplicationAddress';
import { useEditAddressStep } from './useEditAddressStep';
import '../strings';

type HomeProps = NativeStackScreenProps<OnboardingRoutes, 'OnboardingEditHomeAddressScreen'>;
type MailingProps = NativeStackScreenProps<OnboardingRoutes, 'OnboardingEditMailingAddressScreen'>;

export const OnboardingEditHomeAddressScreen = ({ route }: HomeProps) => (
  <EditAddressStep
    type="HOME"
    title={templateTs1('onboardingEditHomeAddressHeader')}
    params={route.params}
  />
);

export const OnboardingEditMailingAddressScreen = ({ route }: MailingProps) => (
  <EditAddressStep
    type="MAILING"
    title={templateTs1('onboardingEditMailingAddressHeader')}
    params={route.params}
  />
);

interface Props {
  type: AddressType;
  title: string;
  /** Absent when the page is shown again after the customer went back over it. */
  params?: OnboardingRoutes['OnboardingEditHomeAddressScreen'];
}

/** Completes or corrects an address, has it checked and saves it. */
function EditAddressStep({ type, title, params }: Props) {
  const { buttonColor, productColor } = useStepColors();
  const known = useApplicationAddress(type);
  const editMode = params?.editMode ?? false;
  const allowPOBoxes = type === 'MAILING';
  const form = useAddressForm({
    initialFormState: params?.address ?? known,
    allowPOBoxes,
    startsWithFirstState: false,
  });
  const { validation, save, isSaving } = useEditAddressStep({ type, editMode });
  const { submit, failure, offer, confirmEntered } = useConfirmAddress({
    validation,
    onConfirm: save,
  });
  const testID = type === 'HOME' ? 'home-address' : 'mailing-address';
  return (
    <>
      <OnboardingPage
        title={title}
        editMode={editMode}
        footer={
          <AddressSubmitButton
            form={form}
            allowInitialValue
            isLoading={isSaving}
            buttonText={editMode ? templateTs1('onboardingSaveEdit') : templateTs1('continue')}
            buttonColor={buttonColor}
            onSubmit={submit}
            testID={testID}
          />
        }
        testID={`${testID}-screen`}
      >
        <AddressFormBase form={form} isLoading={isSaving} product={productColor} testID={testID} />
        <AddressCheckFailure failure={failure} testID={testID} />
      </OnboardingPage>
      <AddressCheckDialogs
        validation={validation}
        allowOriginalAddress
        confirmEntered={confirmEntered}
        offer={offer}
        product={productColor}
        testID={testID}
      />
    </>
  );
}
