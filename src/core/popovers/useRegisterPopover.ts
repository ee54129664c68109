import { useContext, useEffect } from 'react';
import { PopoverLifecycleContext } from './PopoverLifecycleContext';

/** Lets tours show a popover as long as the component is on the page. */
export function useRegisterPopover(popoverId: string) {
  const { mount, unmount } = useContext(PopoverLifecycleContext);
  useEffect(() => {
    mount(popoverId);
    return () => unmount(popoverId);
  }, [popoverId, mount, unmount]);
}
