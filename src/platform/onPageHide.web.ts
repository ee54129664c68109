type Listener = (event: { persisted: boolean }) => void;

export function onPageHide(listener: Listener): () => void {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
}
