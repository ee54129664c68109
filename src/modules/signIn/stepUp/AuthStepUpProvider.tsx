import { type ComponentType, type PropsWithChildren, useRef, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { AuthStepUpContext, type StepUpRequest } from '@/core/signIn/useAuthStepUp';
import type { PasscodeStepUpModalProps } from './PasscodeStepUpModal';

type Visit = { id: number; request: StepUpRequest; Modal: ComponentType<PasscodeStepUpModalProps> };

const logger = baseLogger.extend('Passcode Step Up');

/** Asks for the passcode over whatever screen needs it. */
export function AuthStepUpProvider({ children }: PropsWithChildren) {
  const lastId = useRef(0);
  // Kept while it fades out.
  const [visit, setVisit] = useState<Visit>();
  const [openId, setOpenId] = useState<number>();
  const [service] = useState(() => ({
    showStepUpModal(request: StepUpRequest) {
      const id = ++lastId.current;
      let isWanted = true;
      import('./PasscodeStepUpModal').then(
        ({ PasscodeStepUpModal }) => {
          if (!isWanted) return;
          setVisit({ id, request: onlyOnce(request), Modal: PasscodeStepUpModal });
          setOpenId(id);
        },
        (error) => {
          logger.error('Unable to load the passcode step-up', { error });
          if (isWanted) request.onExit();
        },
      );
      return () => {
        isWanted = false;
        setOpenId((open) => (open === id ? undefined : open));
      };
    },
  }));
  const end = (then: () => void) => () => {
    setOpenId(undefined);
    then();
  };
  return (
    <AuthStepUpContext value={service}>
      {children}
      {visit && (
        <visit.Modal
          visitId={visit.id}
          isVisible={visit.id === openId}
          {...visit.request}
          onComplete={end(visit.request.onComplete)}
          onExit={end(visit.request.onExit)}
        />
      )}
    </AuthStepUpContext>
  );
}

/** A passcode may be accepted just after the customer has left. */
function onlyOnce(request: StepUpRequest): StepUpRequest {
  let hasEnded = false;
  const first = (then: () => void) => () => {
    if (hasEnded) return;
    hasEnded = true;
    then();
  };
  return { ...request, onComplete: first(request.onComplete), onExit: first(request.onExit) };
}
