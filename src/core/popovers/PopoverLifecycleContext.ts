import { createContext } from 'react';

interface PopoverLifecycle {
  mount: (popoverId: string) => void;
  unmount: (popoverId: string) => void;
}

/** Tells tours which popovers are on the page. */
export const PopoverLifecycleContext = createContext<PopoverLifecycle>({
  mount: () => {},
  unmount: () => {},
});
