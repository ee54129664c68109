import { Linking } from 'react-native';

/**
 * Opens an "sms:" address in the app for text messages. False on a device without one. Android tells
 * that only when it is tried: asked beforehand, it hides the apps that ours doesn't name.
 */
export const openSmsComposer = (uri: string): Promise<boolean> =>
  Linking.openURL(uri).then(
    () => true,
    () => false,
  );
