import { useEffect } from 'react';
import { focusHeading, isFocusLost } from 'vantu-ui/accessibility/focusHeading.web';
import { moveFocus } from 'vantu-ui/accessibility/moveFocus.web';
import { navigationRef } from './navigationRef';

const isTab = (element: Element | null) => element?.matches('[role=tab]') === true;

/** Whoever closes a screen finds the focus where they left it below, and whoever opens one at its heading. */
export function useFocusReturn(): void {
  useEffect(() => {
    const lastFocused = new Map<string, WeakRef<HTMLElement>>();
    const screen = () => (navigationRef.isReady() && navigationRef.getCurrentRoute()?.key) || '';
    const note = ({ target }: FocusEvent) => {
      // What lies over the screens gives the focus back itself, and tabs stand on all of theirs.
      if (target instanceof HTMLElement && target.closest('#root') && !isTab(target)) {
        lastFocused.set(screen(), new WeakRef(target));
      }
    };
    let shown = screen();
    const giveBack = () => {
      const before = shown;
      shown = screen();
      const { activeElement } = document;
      // The reader says nothing of the page that a tab opens, and can't read on from there.
      if (shown !== before && isTab(activeElement)) {
        (activeElement as HTMLElement).blur();
        return focusHeading();
      }
      const element = lastFocused.get(shown)?.deref();
      // A field would bring up the keyboard of who only wants to read.
      if (element && isFocusLost() && !element.matches('input, textarea')) {
        moveFocus(element as never);
      }
      if (isFocusLost()) focusHeading();
    };
    document.addEventListener('focusin', note);
    const stopListening = navigationRef.addListener('state', giveBack);
    return () => {
      document.removeEventListener('focusin', note);
      stopListening();
    };
  }, []);
}
