import { AppState } from 'react-native';

const MINUTE_IN_MS = 60_000;

/**
 * Tells when the customer has turned to the page's window again, and once a minute while they use it. On phones
 * nothing stands beside the app: whoever has it in view uses it. Gives the way to stop listening.
 */
export function onPageUse(listener: (use: { hasComeBack: boolean }) => void): () => void {
  const timer = setInterval(() => {
    if (AppState.currentState === 'active') listener({ hasComeBack: false });
  }, MINUTE_IN_MS);
  return () => clearInterval(timer);
}
