import type { PasscodeResetStep } from '@/core/authUser/passcodeResetTypes';
import type { SignInRoutes } from '../routes';

type Route = {
  [Name in keyof SignInRoutes]: { name: Name; params: SignInRoutes[Name] };
}[keyof SignInRoutes];

/** The screen on which the customer takes a step. */
export function routeOfStep(step: PasscodeResetStep): Route {
  switch (step.status) {
    case 'DECLINED':
      return { name: 'PasscodeResetDeclined', params: undefined };
    case 'SET_PASSCODE':
      return { name: 'PasscodeReset', params: { resetToken: step.reset_token } };
    case 'IDENTITY_VERIFICATION':
      return {
        name: 'PasscodeResetStartIdentityVerification',
        params: { decisionId: step.decision_id },
      };
    default:
      return {
        name: 'PasscodeResetStart',
        params: { status: step.status, decisionId: step.decision_id },
      };
  }
}
