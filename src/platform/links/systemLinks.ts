import { Linking, NativeModules } from 'react-native';

type MessagingModule = { getInitialURL(): Promise<string | null> };

/** Only some builds have the software of the service that sends marketing messages. */
const messaging: MessagingModule | undefined = NativeModules.Messaging;

/** The system tells it only when asked, and on a phone all code is there anyway. */
export const isStartedByLink = () => false;

/** The link that started the app. */
export const getLaunchLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** The link of the marketing message that the customer pressed to start the app. */
export const getMessageLaunchLink = async (): Promise<string | undefined> =>
  (await messaging?.getInitialURL()) ?? undefined;

/** Hears of links that the system hands to the running app, until what it gives back is called. */
export function onSystemLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
