import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '../hooks/useGetProduct';
import type { SignInRoutes } from '../routes';
import { isLastFourStatus, LAST_FOUR_STEPS } from './lastFourSteps';
import { useLastFourStep } from './useLastFourStep';
import './strings';

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeResetStart'>;

/** Proves who the customer is by four last digits. */
export function PasscodeResetStartScreen({ route, navigation }: Props) {
  const { status } = route.params;
  const { submit, isLoading, apiErrorText } = useLastFourStep({ ...route.params, navigation });
  const { uiProduct } = useGetProduct();
  if (!isLastFourStatus(status)) return null;
  const { title, label } = LAST_FOUR_STEPS[status];
  return (
    <GenericLastFourVerificationForm
      headerText={templateTs1(title) ?? ''}
      subHeaderText={templateTs1('passcodeResetLastFourSubtitle')}
      inputPlaceholderText={templateTs1(label) ?? ''}
      buttonText={templateTs1('next')}
      buttonAnalytics={['PasscodeResetV2StartButton']}
      onSubmit={({ lastFour }) => submit(lastFour)}
      isLoading={isLoading}
      apiErrorText={apiErrorText}
      product={uiProduct}
    />
  );
}
