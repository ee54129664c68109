import * as IntentLauncher from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { isIOS } from '@/platform/os';
import { NO_EMAIL_APPS } from './noEmailApps';

const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

/** Shows the inbox of the phone's own e-mail app. */
export async function openInbox(): Promise<void> {
  try {
    if (isIOS()) await Linking.openURL('message://');
    else
      await IntentLauncher.startActivityAsync('android.intent.action.MAIN', {
        category: 'android.intent.category.APP_EMAIL',
        flags: FLAG_ACTIVITY_NEW_TASK,
      });
  } catch {
    throw new Error(NO_EMAIL_APPS);
  }
}
