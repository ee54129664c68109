import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import type { ReceiverName } from '@/domain/globalTransfer/endpoints';

/** What was typed, by what it was typed for. */
type Draft = Map<string, unknown>;

const DraftContext = createContext<Draft>(new Map());

/** Lasts as long as the stack, so that nobody types an account twice who only goes back to the amount. */
export function TransferDraftProvider({ children }: { children: ReactNode }) {
  const [draft] = useState<Draft>(() => new Map());
  return <DraftContext value={draft}>{children}</DraftContext>;
}

/** @param picked Somebody who got money before, by the name on file. */
export const receiverKey = (countryCode: string, picked?: ReceiverName) =>
  JSON.stringify(['receiver', countryCode, picked]);

/** What a page was left with the last time. */
export function useDraft<Values>(key: string): Values | undefined {
  return useContext(DraftContext).get(key) as Values | undefined;
}

/** For what is noted, or forgotten, at once. */
export const useWholeDraft = () => useContext(DraftContext);

/** Keeps what a page is left with. */
export function useKeepDraft(key: string, getValues: () => unknown) {
  const draft = useContext(DraftContext);
  const keep = useEffectEvent(() => draft.set(key, getValues()));
  useEffect(() => () => void keep(), []);
}
