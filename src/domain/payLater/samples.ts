import { usePayLaterEnabled } from './payLaterStatus';

/** The condition is written out, because the bundler then leaves the samples out of what customers get. */
const loadSamples =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'staging'
    ? () => import('./sampleAnswers')
    : undefined;

/** Loads answers for testers who have no loans to look at; absent where the back end is to be asked. */
export function usePayLaterSamples() {
  return usePayLaterEnabled() ? undefined : loadSamples;
}
