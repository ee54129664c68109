import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StepUpScreen } from '@/core/identityCheck/StepUpScreen';
import type { SignInRoutes } from '../routes';
import { useIdentityStep } from './useIdentityStep';

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeResetStartIdentityVerification'>;

/** Proves who the customer is by their papers and face. */
export const PasscodeResetStartIdentityVerificationScreen = ({ route, navigation }: Props) => (
  <StepUpScreen
    {...useIdentityStep({ decisionId: route.params.decisionId, navigation })}
    onClose={navigation.goBack}
  />
);
