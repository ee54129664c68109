import { Linking } from 'react-native';

/** Hears of links that the system hands to the running app, until what it gives back is called. */
export function onSystemLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** The link that started the app. */
export const getLaunchLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;
