import { useContext, useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { PageCoverContext } from './overlayHost';
import { useBackPress } from './useBackPress';
import type { LayerState } from './useLayerState';

/** While a phone's dialog or sheet is open, the screen reader and the back button know nothing but it. */
export function usePhoneLayer(state: LayerState, onRequestClose?: () => void): void {
  const coverPage = useContext(PageCoverContext);
  const isOpen = state === 'open';
  useBackPress(isOpen, onRequestClose);
  useEffect(() => (isOpen ? coverPage() : undefined), [isOpen, coverPage]);
  const before = useRef(state);
  useEffect(() => {
    // The keyboard would go on writing into a field that nobody sees.
    if (before.current === 'open' && state === 'aside') Keyboard.dismiss();
    before.current = state;
  }, [state]);
}
