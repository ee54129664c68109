import type { HostInstance } from 'react-native';
import { isField } from './typedAhead.web';

/** What comes of a press may lie beyond the edge of a low window. Who types in a field keeps that in view. */
export function showError(line: HostInstance | null) {
  if (isField(document.activeElement)) return;
  (line as Element | null)?.scrollIntoView({ block: 'nearest' });
}
