import { type NavigationAction, StackActions } from '@react-navigation/native';
import {
  useAuthenticationCommandStartPasscodeResetMutation,
  useAuthenticationCommandSubmitPasscodeResetStepUpMutation,
} from '@/core/authUser/authUserCommands';
import type { PasscodeResetStep, PasscodeResetStepUp } from '@/core/authUser/endpoints';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';

interface Options {
  navigation: { dispatch(action: NavigationAction): void };
  setIsLoading: (isLoading: boolean) => void;
}

type Move = (name: string, params?: object) => NavigationAction;

/** Takes a customer who forgot the passcode from one proof to the next, as the back end names them. */
export function usePasscodeReset({ navigation, setIsLoading }: Options) {
  const [start] = useAuthenticationCommandStartPasscodeResetMutation();
  const [submitStepUp] = useAuthenticationCommandSubmitPasscodeResetStepUpMutation();
  const dispatch = useAppDispatch();

  const navigateWith = (move: Move, step?: PasscodeResetStep) => {
    if (!step) {
      dispatch(showErrorModal());
      return;
    }
    const { name, params } = routeOfStep(step);
    navigation.dispatch(move(name, params));
  };

  /** Each step can be taken once, so the next one takes its place. */
  const navigateOnStatus = (step?: PasscodeResetStep) => navigateWith(StackActions.replace, step);

  const whileLoading = async <Reply>(request: Promise<Reply>) => {
    setIsLoading(true);
    try {
      return await request;
    } finally {
      setIsLoading(false);
    }
  };

  return {
    navigateOnStatus,
    submitPasscodeResetStepUp: (answer: PasscodeResetStepUp) =>
      whileLoading(submitStepUp(answer).unwrap()),
    /** Needs the session of a one-time code. The way back leads to where the passcode is asked for. */
    startPasscodeReset: async () => {
      const { data } = await whileLoading(start({}));
      navigateWith(StackActions.push, data);
    },
  };
}

type Routes = ReactNavigation.RootParamList;
type Route = { [Name in keyof Routes]: { name: Name; params: Routes[Name] } }[keyof Routes];

/** The screen on which the customer takes a step. */
function routeOfStep(step: PasscodeResetStep): Route {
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
