import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { EmailForm } from '@/components/onboarding/EmailForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useStepColors } from '../../kyc/useStepColors';
import type { OnboardingRoutes } from '../../routes';
import { useKnownPerson } from './useKnownPerson';
import { useEmailStep } from './usePersonSteps';
import '../strings';

type Props = NativeStackScreenProps<OnboardingRoutes, 'EmailScreen'>;

export function EmailScreen({ route }: Props) {
  const { editMode = false } = route.params ?? {};
  const { productColor } = useStepColors();
  const { email } = useKnownPerson();
  const [submit, isSaving] = useEmailStep({ editMode });
  return (
    <EmailForm
      headerText={templateTs1('onboardingEmailTitle')}
      emailInputPlaceholderText={templateTs1('onboardingEmailLabel')}
      emailInputHelperText={templateTs1('onboardingEmailHelperText')}
      buttonText={templateTs1(editMode ? 'onboardingSaveEdit' : 'continue')}
      initialFormState={{ email }}
      allowInitialValue
      product={productColor}
      isBusy={isSaving}
      withProgressBar={!editMode}
      withBanner
      loggerNamespace="Onboarding"
      analytics={['OnboardingEmailButton']}
      onSubmit={submit}
      testID="onboarding-email"
    />
  );
}
