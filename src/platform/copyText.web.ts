/** Puts a text on the clipboard; rejects where that isn't allowed. */
export const copyText = async (text: string): Promise<void> => navigator.clipboard.writeText(text);
