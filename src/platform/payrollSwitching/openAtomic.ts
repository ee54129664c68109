import { NativeEventEmitter, NativeModules } from 'react-native';
import { type AtomicConfig, type AtomicOutcome, type AtomicSession, playAtomic } from './atomic';

type AtomicModule = {
  transact(config: AtomicConfig): Promise<AtomicOutcome>;
  addListener(eventName: string): void;
  removeListeners(count: number): void;
};

/** Opens the screens of the firm that has employers pay elsewhere; only some builds have its software. */
export async function openAtomic(
  session: AtomicSession,
  standInAddress?: string,
): Promise<AtomicOutcome> {
  const module: AtomicModule | undefined = NativeModules.Atomic;
  if (!module) return playAtomic(session, standInAddress);
  const events = new NativeEventEmitter<{ AtomicInteraction: [{ name: string }] }>(module);
  const subscription = events.addListener('AtomicInteraction', session.onInteraction);
  return module.transact(session.config).finally(() => subscription.remove());
}
