import { NativeEventEmitter, NativeModules } from 'react-native';
import { revealByStandIn, standInReveal } from './standInReveal';

export type CardReveal = { accessToken: string; path: string; appVersion: string };
/** All that the app learns: the status of the vault's request. */
export type RevealReply = { code: number };

type NativeReveal = {
  revealData(
    accessToken: string,
    path: string,
    appVersion: string,
    flag: boolean,
  ): Promise<RevealReply>;
  addListener(name: string): void;
  removeListeners(count: number): void;
};

const COPIED = 'cardNumberCopied';

const nativeReveal = (): NativeReveal | undefined => NativeModules.VGSShowManager;

/** Has the vault write a card's data into its own labels. Without its software the stand-in does. */
export async function revealCardData(
  reveal: CardReveal,
  standInAddress?: string,
): Promise<RevealReply> {
  const { accessToken, path, appVersion } = reveal;
  const native = nativeReveal();
  if (native) return native.revealData(accessToken, path, appVersion, false);
  if (!standInAddress) throw new Error('This build has no card vault');
  return revealByStandIn(reveal, standInAddress);
}

/** Tells when the customer has copied the number from its label, until the function given back is run. */
export function onCardNumberCopied(listener: () => void): () => void {
  const native = nativeReveal();
  if (!native) return standInReveal.onCopied(listener);
  const subscription = new NativeEventEmitter(native).addListener(COPIED, listener);
  return () => subscription.remove();
}
