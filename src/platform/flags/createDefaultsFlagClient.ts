import type { FlagClient } from './FlagClient';

/** For a build that reaches no flag service; it says so when flags are first asked for. */
export function createDefaultsFlagClient(reportMissingService: () => void): FlagClient {
  let isReported = false;
  return {
    async identify() {
      if (!isReported) reportMissingService();
      isReported = true;
    },
    variation: (_, defaultValue) => defaultValue,
    subscribe: () => () => {},
    setConnectionMode: () => {},
    close: () => {},
  };
}
