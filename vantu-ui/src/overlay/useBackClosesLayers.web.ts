import { useLayoutEffect } from 'react';

type StepListener = (event: PopStateEvent) => void;

let hearStep: StepListener | undefined;

/** From now on the function hears of each step through the browser's history before the navigator does. */
export function hearStepsFirst(listener: StepListener): void {
  hearStep = listener;
}

/**
 * Has the browser's Back close dialogs and sheets. Must stand where the navigator does, whose own effects
 * come later. What is to be done comes with the first layer (`catchBack`): the first screen has none.
 */
export function useBackClosesLayers(): void {
  useLayoutEffect(() => {
    const listener: StepListener = (event) => hearStep?.(event);
    window.addEventListener('popstate', listener, true);
    return () => window.removeEventListener('popstate', listener, true);
  }, []);
}
