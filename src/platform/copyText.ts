import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; rejects where that isn't allowed. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took no text');
}
