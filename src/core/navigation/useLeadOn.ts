import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Leads on at once from a page that has nothing for this customer. A stack that opens with the page takes back what
 * the page does as it's first drawn, so this waits until the stack is there.
 */
export function useLeadOn(isDue: boolean, leadOn: () => void) {
  const [isStackThere, setIsStackThere] = useState(false);
  useEffect(() => setIsStackThere(true), []);
  const follow = useEffectEvent(leadOn);
  useEffect(() => {
    if (isStackThere && isDue) follow();
  }, [isStackThere, isDue]);
}
