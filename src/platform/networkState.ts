import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

export type { NetworkState };

export const getNetworkState = (): Promise<NetworkState> => getNetworkStateAsync();

export function onNetworkStateChange(listener: (state: NetworkState) => void): () => void {
  const subscription = addNetworkStateListener(listener);
  return () => subscription.remove();
}
