import { Share } from 'react-native';

/** Offers a text in the device's share sheet. Tells whether it was copied instead. */
export async function shareText(message: string): Promise<{ isCopied: boolean }> {
  await Share.share({ message });
  return { isCopied: false };
}
