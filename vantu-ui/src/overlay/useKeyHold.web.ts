import { useEffect } from 'react';

/** While active, keys press nothing and move nowhere; a field with the focus can still be typed in. */
export function useKeyHold(isActive: boolean): void {
  useEffect(() => {
    if (!isActive) return;
    const hold = (event: KeyboardEvent) => {
      const isInField = event.target instanceof HTMLInputElement;
      const isTyping = isInField && event.key !== 'Enter' && event.key !== 'Tab';
      if (isTyping || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      event.stopPropagation();
    };
    document.addEventListener('keydown', hold, true);
    return () => document.removeEventListener('keydown', hold, true);
  }, [isActive]);
}
