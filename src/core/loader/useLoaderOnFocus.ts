import { useIsFocused } from '@react-navigation/native';
import { type LoaderOptions, useLoader } from './useLoader';

/** For a screen that is only a waiting point: the loader covers it while it is on top. */
export function useLoaderOnFocus(options: LoaderOptions): void {
  useLoader({ ...options, isLoading: useIsFocused() });
}
