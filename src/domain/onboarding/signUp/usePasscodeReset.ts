import { type NavigationAction, StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { isPasscodeResetStepOverApiError } from '@/core/api/apiErrorPredicates';
import { showNetworkAwareError } from '@/core/device/network';
import { explainEndedSession } from '@/core/signIn/leaveSession';
import { useAppDispatch } from '@/core/store/hooks';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandStartPasscodeResetMutation,
  useAuthenticationCommandSubmitPasscodeResetStepUpMutation,
} from '@/domain/authUser/authUserCommands';
import type { PasscodeResetStep, PasscodeResetStepUp } from '@/domain/authUser/endpoints';

addStrings({
  passcodeResetStepOverBody:
    'It took too long, or this step is already done. Sign in with your phone number, and tap “Choose a new passcode” where we ask for yours.',
});

interface Options {
  navigation: { dispatch(action: NavigationAction): void };
  setIsLoading: (isLoading: boolean) => void;
}

type Move = (name: string, params?: object) => NavigationAction;

type Answer = (passcode: string) => void;

/** For the page below the steps, which asks for the passcode and knows what comes after it. */
let answerQuestion: Answer | undefined;

/** Enters the new passcode there. Where the steps began with a link, nobody has asked, and this is false. */
export function answerWithNewPasscode(passcode: string): boolean {
  answerQuestion?.(passcode);
  return answerQuestion !== undefined;
}

/** Takes a customer who forgot the passcode from one proof to the next, as the back end names them. */
export function usePasscodeReset({ navigation, setIsLoading }: Options) {
  const [start] = useAuthenticationCommandStartPasscodeResetMutation();
  const [submitStepUp] = useAuthenticationCommandSubmitPasscodeResetStepUpMutation();
  const dispatch = useAppDispatch();
  const ownAnswer = useRef<Answer>(undefined);
  useEffect(
    () => () => {
      if (answerQuestion === ownAnswer.current) answerQuestion = undefined;
    },
    [],
  );

  const navigateWith = (move: Move, step?: PasscodeResetStep) => {
    if (!step) {
      dispatch(showNetworkAwareError());
      return;
    }
    const { name, params } = routeOfStep(step);
    navigation.dispatch(move(name, params));
  };

  /** Each step can be taken once, so the next one takes its place. */
  const navigateOnStatus = (step?: PasscodeResetStep) => navigateWith(StackActions.replace, step);

  /** Another try may help, unless the step is over: then only a new start does. */
  const explainFailedStep = (error: unknown) => {
    if (!isPasscodeResetStepOverApiError(error)) return navigateOnStatus();
    const page = {
      title: explainEndedSession().headerText,
      body: templateTs1('passcodeResetStepOverBody'),
    };
    navigation.dispatch(StackActions.replace('InvalidMagicLink', page));
  };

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
    explainFailedStep,
    submitPasscodeResetStepUp: (answer: PasscodeResetStepUp) =>
      whileLoading(submitStepUp(answer).unwrap()),
    /** Needs the session of a one-time code. The way back leads to where the passcode is asked for. */
    startPasscodeReset: async (answer: Answer) => {
      ownAnswer.current = answer;
      answerQuestion = answer;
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
    case 'SET_PASSCODE':
      return { name: 'PasscodeReset', params: { resetToken: step.reset_token, isProven: true } };
    case 'IDENTITY_VERIFICATION':
      return {
        name: 'PasscodeResetStartIdentityVerification',
        params: { decisionId: step.decision_id },
      };
    case 'LAST_FOUR_TIN':
    case 'LAST_FOUR_CARD':
    case 'LAST_FOUR_WALLET_CARD':
      return {
        name: 'PasscodeResetStart',
        params: { status: step.status, decisionId: step.decision_id },
      };
    // For a step that the app doesn't know, too, support is the way on.
    default:
      return { name: 'PasscodeResetDeclined', params: undefined };
  }
}
