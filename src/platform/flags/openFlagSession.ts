import {
  AutoEnvAttributes,
  type LDContext,
  ReactNativeLDClient,
} from '@launchdarkly/react-native-client-sdk';
import type { FlagContext, FlagSession } from './FlagClient';
import { clientOptions, type FlagService } from './flagService';

export function openFlagSession(service: FlagService, context: FlagContext): FlagSession {
  const client = new ReactNativeLDClient(service.key, AutoEnvAttributes.Enabled, {
    ...clientOptions(service),
    ...(service.standIn && { initialConnectionMode: 'polling', pollInterval: 30 }),
  });
  const started = client.identify(context as LDContext);
  const close = () => void client.close();
  return {
    started,
    variation: (key, defaultValue) => client.variation(key, defaultValue),
    onChange: (listener) => client.on('change', (_, keys: string[]) => listener(keys)),
    setConnectionMode: (mode) => void client.setConnectionMode(mode),
    // Closed while it starts, it would connect all the same and stay so.
    close: () => void started.then(close, close),
  };
}
