import { isWeb } from '@/platform/os';

/** Set to "none", it plays a device without an app for text messages. */
const STORAGE_KEY = 'played-sms-app';

const SMS = /^sms:(\d*)[?&]body=(.*)$/;

/** Few browsers have an app for text messages. Playing a phone, ours shows what would be sent. */
export async function openSmsComposer(uri: string): Promise<boolean> {
  const [, number, body = ''] = SMS.exec(uri) ?? [];
  if (isWeb() || !number || localStorage.getItem(STORAGE_KEY) === 'none') return false;
  window.prompt(`Text message to ${number}`, decodeURIComponent(body));
  return true;
}
