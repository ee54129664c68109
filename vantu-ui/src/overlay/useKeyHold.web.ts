import { useEffect } from 'react';

/** While active, keys press nothing and move nowhere; a field with the focus can still be typed in. */
export function useKeyHold(isActive: boolean): void {
  useEffect(() => (isActive ? holdKeys() : undefined), [isActive]);
}

let holds = 0;

export const areKeysHeld = () => holds > 0;

/** Dialogs close, and some buttons are pressed, only when the key comes up: also just after the hold. */
function holdKeys() {
  const pressed = new Set<string>();
  let isOver = false;

  const holdDown = (event: KeyboardEvent) => {
    if (isFree(event)) return;
    pressed.add(event.code);
    stop(event);
  };
  const holdUp = (event: KeyboardEvent) => {
    if (pressed.delete(event.code) || !(isOver || isFree(event))) stop(event);
    letGo();
  };
  const letGo = () => {
    if (isOver && pressed.size === 0) document.removeEventListener('keyup', holdUp, true);
  };

  holds += 1;
  document.addEventListener('keydown', holdDown, true);
  document.addEventListener('keyup', holdUp, true);
  return () => {
    isOver = true;
    holds -= 1;
    document.removeEventListener('keydown', holdDown, true);
    letGo();
  };
}

/** What is typed, and the browser's own shortcuts. */
function isFree({ key, target, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean {
  const isTyped = target instanceof HTMLInputElement && !['Enter', 'Tab', 'Escape'].includes(key);
  return isTyped || ctrlKey || metaKey || altKey;
}

function stop(event: KeyboardEvent) {
  event.preventDefault();
  event.stopPropagation();
}
