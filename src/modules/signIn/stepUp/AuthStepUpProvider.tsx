import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { type Page, usePageLayers } from '@/core/navigation/usePageLayers';
import { AuthStepUpContext, type StepUpRequest } from '@/core/signIn/useAuthStepUp';
import type { PasscodeStepUpModalProps } from './PasscodeStepUpModal';

type Question = { request: StepUpRequest; Modal: ComponentType<PasscodeStepUpModalProps> };

const logger = baseLogger.extend('Passcode Step Up');

/** Asks for the passcode over whatever screen needs it. */
export function AuthStepUpProvider({ children }: PropsWithChildren) {
  const { addLayer, drawLayers } = usePageLayers<Question>();
  const [service] = useState(() => ({
    showStepUpModal(request: StepUpRequest, page: Page) {
      const layer = addLayer(page);
      let isWanted = true;
      /** A passcode may be accepted just after the customer has left. */
      const end = (then?: () => void) => () => {
        if (!isWanted) return;
        isWanted = false;
        layer.hide();
        then?.();
      };
      const onComplete = end(() => onceShown(page, request.onComplete));
      const onExit = end(request.onExit);
      import('./PasscodeStepUpModal').then(
        ({ PasscodeStepUpModal: Modal }) => {
          if (isWanted) layer.show({ Modal, request: { ...request, onComplete, onExit } });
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
      {drawLayers(({ request, Modal }, isOpen) => (
        <Modal {...request} isVisible={isOpen} />
      ))}
    </AuthStepUpContext>
  );
}

/** A link may have led the customer elsewhere while the passcode was checked: what follows waits for them, too. */
function onceShown(page: Page, then: () => void) {
  if (!page || page.isFocused()) return then();
  const stopWaiting = page.addListener('focus', () => {
    stopWaiting();
    then();
  });
}
