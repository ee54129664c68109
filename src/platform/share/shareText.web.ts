import type { SharedText } from './ShareOptions';

/** Offers a text in the browser's share sheet, or copies it where there is none, and tells which. */
export async function shareText(message: string): Promise<SharedText> {
  if (navigator.share === undefined) {
    await navigator.clipboard.writeText(message);
    return { isCopied: true, isDismissed: false };
  }
  try {
    await navigator.share({ text: message });
  } catch (error) {
    // Whoever closes the sheet has changed their mind.
    if (!(error instanceof Error) || error.name !== 'AbortError') throw error;
    return { isCopied: false, isDismissed: true };
  }
  return { isCopied: false, isDismissed: false };
}
