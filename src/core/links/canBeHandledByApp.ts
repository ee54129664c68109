import { getStateFromPath } from '@react-navigation/native';
import { linking } from '@/core/navigation/linking';

/** Whether a path on a link host leads to a screen; what doesn't is for the browser. */
export const canBeHandledByApp = (path: string) =>
  getStateFromPath(path, linking.config) !== undefined;
