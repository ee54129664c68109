import { type PropsWithChildren, useRef, useState } from 'react';
import { type DeepLinking, DeepLinkingContext } from './DeepLinkingContext';

/** What links need of the app, kept in holders so that writing to them renders nothing again. */
export function DeepLinkingProvider({ children }: PropsWithChildren) {
  const isOpeningWithinAppRef = useRef(false);
  const [deepLinking] = useState<DeepLinking>({ isOpeningWithinAppRef });
  return <DeepLinkingContext value={deepLinking}>{children}</DeepLinkingContext>;
}
