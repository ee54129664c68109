import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EditAddressPage } from '@/components/onboarding/EditAddressPage';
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
  const { validation, save, isSaving } = useEditAddressStep({ type, editMode });
  return (
    <EditAddressPage
      title={title}
      address={params?.address ?? known}
      allowPOBoxes={type === 'MAILING'}
      validation={validation}
      onConfirm={save}
      isSaving={isSaving}
      editMode={editMode}
      buttonText={editMode ? templateTs1('onboardingSaveEdit') : templateTs1('continue')}
      buttonColor={buttonColor}
      product={productColor}
      testID={type === 'HOME' ? 'home-address' : 'mailing-address'}
    />
  );
}
