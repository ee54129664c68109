import { type NavigationAction, StackActions } from '@react-navigation/native';
import { showErrorModal } from '@/core/app/appSlice';
import {
  useAuthenticationCommandStartPasscodeResetMutation,
  useAuthenticationCommandSubmitPasscodeResetStepUpMutation,
} from '@/core/authUser/passcodeResetCommands';
import type { PasscodeResetStep, PasscodeResetStepUp } from '@/core/authUser/passcodeResetTypes';
import { useAppDispatch } from '@/core/store/hooks';
import type { useSignInNavigation } from '../hooks/useSignInNavigation';
import { routeOfStep } from './routeOfStep';

interface Options {
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch'>;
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
