import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, type PropsWithChildren, useRef, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  type AskingPage,
  AuthStepUpContext,
  type StepUpRequest,
} from '@/core/signIn/useAuthStepUp';
import type { PasscodeStepUpModalProps } from './PasscodeStepUpModal';

type Question = {
  id: number;
  request: StepUpRequest;
  page: AskingPage;
  isOpen: boolean;
  Modal: ComponentType<PasscodeStepUpModalProps>;
};

const logger = baseLogger.extend('Passcode Step Up');

/**
 * Asks for the passcode over whatever screen needs it. Whoever is led to another meanwhile finds the question
 * again when they come back, and may be asked there, too.
 */
export function AuthStepUpProvider({ children }: PropsWithChildren) {
  const lastId = useRef(0);
  // One that has been answered is kept while it fades out.
  const [questions, setQuestions] = useState<Question[]>([]);
  const [service] = useState(() => ({
    showStepUpModal(request: StepUpRequest, page: AskingPage) {
      const id = ++lastId.current;
      let isWanted = true;
      /** A passcode may be accepted just after the customer has left. */
      const end = (then?: () => void) => () => {
        if (!isWanted) return;
        isWanted = false;
        setQuestions((all) =>
          all.map((each) => (each.id === id ? { ...each, isOpen: false } : each)),
        );
        then?.();
      };
      const onExit = end(request.onExit);
      import('./PasscodeStepUpModal').then(
        ({ PasscodeStepUpModal: Modal }) => {
          if (!isWanted) return;
          const asked = { ...request, onComplete: end(request.onComplete), onExit };
          setQuestions((all) => [
            ...all.filter(({ isOpen }) => isOpen),
            { id, request: asked, page, isOpen: true, Modal },
          ]);
        },
        (error) => {
          logger.error('Unable to load the passcode step-up', { error });
          onExit();
        },
      );
      return end();
    },
  }));
  return (
    <AuthStepUpContext value={service}>
      {children}
      {questions.map(({ id, request, page, isOpen, Modal }) => (
        <NavigationContext key={id} value={page}>
          <Modal {...request} isVisible={isOpen} />
        </NavigationContext>
      ))}
    </AuthStepUpContext>
  );
}
