import type { HostInstance } from 'react-native';

/**
 * Hides the page and what lies over it, also from the keyboard and the screen reader, until the function that it gives is
 * called. Only dialogs that open after the layer are seen.
 */
export function hideAllBut(layer: HostInstance | null): () => void {
  const own = (layer as unknown as HTMLElement | null)?.closest('body > *');
  own?.setAttribute('data-alone', '');
  const style = document.createElement('style');
  // Those that a later one covers don't call themselves modal.
  style.textContent =
    'body:has(> [data-alone]) > :not([data-alone], :has([aria-modal])) { visibility: hidden }';
  document.head.append(style);
  return () => {
    own?.removeAttribute('data-alone');
    style.remove();
  };
}
