import { Linking } from 'react-native';

/** Takes the customer to where the system lets them change the app's permissions. */
export const openAppSettings = (onFailure: (error: unknown) => void = () => {}): void =>
  void Linking.openSettings().catch(onFailure);
