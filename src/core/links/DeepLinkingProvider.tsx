import {
  createContext,
  type PropsWithChildren,
  type RefObject,
  useContext,
  useRef,
  useState,
} from 'react';

type DeepLinking = {
  /** True while a link that the customer tapped inside the app is being opened. */
  isOpeningWithinAppRef: RefObject<boolean>;
};

export const DeepLinkingContext = createContext<DeepLinking | undefined>(undefined);

/** What links need of the app, kept in holders so that writing to them renders nothing again. */
export function DeepLinkingProvider({ children }: PropsWithChildren) {
  const isOpeningWithinAppRef = useRef(false);
  const [deepLinking] = useState<DeepLinking>({ isOpeningWithinAppRef });
  return <DeepLinkingContext value={deepLinking}>{children}</DeepLinkingContext>;
}

export function useDeepLinkingProvider() {
  const deepLinking = useContext(DeepLinkingContext);
  if (!deepLinking) {
    throw new Error('DeepLinkingContext cannot be accessed outside of DeepLinkingProvider scope');
  }
  return deepLinking;
}
