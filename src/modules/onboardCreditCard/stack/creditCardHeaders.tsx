import { type ReactNode, useState } from 'react';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import type { HeaderRendererProps } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAskBeforeLeavingOffer } from '../offer/useAskBeforeLeavingOffer';
import { CreditCardProgressTitle, type Progress } from './CreditCardProgressTitle';
import { renderCreditCardNavigationHeader } from './creditCardNavigationHeader';
import '@/components/onboarding/strings';

/**
 * - `offer`: a page that makes an offer, by the title it gives itself. Closing leaves at once.
 * - `progress`: a step of the application, with how far it has come. Closing asks first.
 * - `decision`: the step at which an offer is taken. Closing says first what becomes of it.
 * - `step`: one without a place in the count.
 * - `ending`, `notice`: what became of the application, with or without such a place.
 */
export type CreditCardHeader = 'offer' | 'progress' | 'decision' | 'step' | 'ending' | 'notice';

type Render = (props: HeaderRendererProps) => ReactNode;

interface Options {
  progress: Progress;
  /** Closes the application as a whole. */
  leave: (props: HeaderRendererProps) => void;
}

/** Draws the header of each kind. */
export function useCreditCardHeaders(options: Options): Record<CreditCardHeader, Render> {
  const { progress, leave } = options;
  const { showDialog } = useSpeedBumpDialog();
  const askBeforeLeavingOffer = useAskBeforeLeavingOffer();
  const [stored, store] = useState<number>();

  const askBeforeLeaving = (props: HeaderRendererProps) =>
    showDialog({
      icon: 'AccountSupport',
      product: 'CreditCard',
      header: templateTs1('onboardingExitSpeedbumpHeader'),
      primaryBody: templateTs1('onboardingExitSpeedbumpPreAuthSubheader'),
      primaryButton: { text: templateTs1('onboardingExitSpeedbumpContinueOnboarding') },
      secondaryButton: {
        text: templateTs1('onboardingExitSpeedbumpExitOnboarding'),
        onPress: () => leave(props),
      },
    });
  const progressTitle = <CreditCardProgressTitle {...progress} stored={stored} store={store} />;
  const page =
    (onClose: (props: HeaderRendererProps) => void, headerTitle?: ReactNode): Render =>
    (props) =>
      renderCreditCardNavigationHeader({
        navigation: props.navigation,
        canGoBack: props.navigation.getState().index > 0,
        onClosePress: () => onClose(props),
        title: props.options.title,
        headerTitle,
      });

  return {
    offer: page(leave),
    progress: page(askBeforeLeaving, progressTitle),
    decision: page((props) => askBeforeLeavingOffer(() => leave(props)), progressTitle),
    step: page(askBeforeLeaving),
    ending: page(leave, progressTitle),
    notice: page(leave),
  };
}
