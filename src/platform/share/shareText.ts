import { Share } from 'react-native';
import type { SharedText } from './ShareOptions';

/** Offers a text in the device's share sheet. Tells what became of it, as far as the system says so. */
export async function shareText(message: string): Promise<SharedText> {
  const { action } = await Share.share({ message });
  return { isCopied: false, isDismissed: action === Share.dismissedAction };
}
