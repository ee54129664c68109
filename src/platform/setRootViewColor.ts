import { setBackgroundColorAsync } from 'expo-system-ui';

/** What shows behind the app while it turns or resizes. */
export const setRootViewColor = (color: string): Promise<void> => setBackgroundColorAsync(color);
