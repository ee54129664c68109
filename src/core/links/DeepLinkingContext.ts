import { createContext, type RefObject } from 'react';

export type DeepLinking = {
  /** True while a link that the customer tapped inside the app is being opened. */
  isOpeningWithinAppRef: RefObject<boolean>;
};

export const DeepLinkingContext = createContext<DeepLinking | undefined>(undefined);
