import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { NameForm } from '@/components/onboarding/NameForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepColors } from '../../kyc/useStepColors';
import type { OnboardingRoutes } from '../../routes';
import { useKnownPerson } from './useKnownPerson';
import { useNameStep } from './usePersonSteps';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'FirstLastNameScreen'>;

export function FirstLastNameScreen({ route }: Props) {
  const { editMode = false } = route.params ?? {};
  const { productColor } = useStepColors();
  const { firstName, lastName } = useKnownPerson();
  const [submit, isSaving] = useNameStep({ editMode });
  return (
    <NameForm
      headerText={templateTs1('onboardingFirstLastNameTitle')}
      subheaderText={templateTs1('editNameSubtitle')}
      buttonText={templateTs1(editMode ? 'onboardingSaveEdit' : 'continue')}
      initialFormState={{ firstName, lastName }}
      allowInitialValue
      autoCapitalize="words"
      product={productColor}
      isBusy={isSaving}
      withProgressBar={!editMode}
      withBanner
      onSubmit={submit}
      testID="onboarding-name"
    />
  );
}
