import { createClient, type LDContext } from '@launchdarkly/js-client-sdk';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { FlagContext, FlagSession } from './FlagClient';
import { clientOptions, type FlagService } from './flagService';

const POLLING_INTERVAL_MS = 10_000;

export function openFlagSession(service: FlagService, context: FlagContext): FlagSession {
  const client = createClient(service.key, context as LDContext, {
    ...clientOptions(service),
    ...(service.standIn && { streaming: false }),
    fetchGoals: false,
    // Its own throws in a partner's frame, which may keep nothing.
    storage: {
      get: (key) => AsyncStorage.getItem(key),
      set: (key, value) => AsyncStorage.setItem(key, value),
      clear: (key) => AsyncStorage.removeItem(key),
    },
  });
  let polling: ReturnType<typeof setInterval> | undefined;
  return {
    started: client.start().then(({ status }) => {
      if (status !== 'complete') throw new Error(`The flag service gave no values: ${status}`);
    }),
    variation: (key, defaultValue) => client.variation(key, defaultValue),
    onChange: (listener) => client.on('change', (_, keys: string[]) => listener(keys)),
    // In browsers the client has no polling of its own.
    setConnectionMode(mode) {
      clearInterval(polling);
      if (mode === 'offline') return;
      polling = setInterval(() => void client.identify(context as LDContext), POLLING_INTERVAL_MS);
    },
    close() {
      clearInterval(polling);
      // Closed while it starts, it would open a stream all the same and keep it.
      client.setStreaming(false);
      void client.close();
    },
  };
}
