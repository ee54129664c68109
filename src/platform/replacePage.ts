import { Linking } from 'react-native';

/** Sends the customer on to a page outside the app, which then has nothing more to show them. */
export const replacePage = (url: string): Promise<void> => Linking.openURL(url).then(() => {});
