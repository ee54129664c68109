import { NativeEventEmitter, NativeModules } from 'react-native';
import {
  type BankLinkingEvent,
  type BankLinkingOutcome,
  type BankLinkingSession,
  playBankLinking,
} from './bankLinking';

type BankLinkingModule = {
  open(linkToken: string): Promise<BankLinkingOutcome>;
  addListener(eventName: string): void;
  removeListeners(count: number): void;
};

/** Opens the screens of the firm that links banks; only some builds have its software. */
export async function openBankLinking(
  session: BankLinkingSession,
  standInAddress?: string,
): Promise<BankLinkingOutcome> {
  const module: BankLinkingModule | undefined = NativeModules.BankLinking;
  if (!module) return playBankLinking(session, standInAddress);
  const events = new NativeEventEmitter<{ BankLinkingEvent: [BankLinkingEvent] }>(module);
  const subscription = events.addListener('BankLinkingEvent', session.onEvent);
  return module.open(session.linkToken).finally(() => subscription.remove());
}
