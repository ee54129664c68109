import { NativeModules } from 'react-native';

type MessagingModule = { getInitialURL(): Promise<string | null> };

const module: MessagingModule | undefined = NativeModules.Messaging;

/** The link of the marketing message that the customer pressed to start the app. */
export const getMessageLaunchLink = async (): Promise<string | undefined> =>
  (await module?.getInitialURL()) ?? undefined;
