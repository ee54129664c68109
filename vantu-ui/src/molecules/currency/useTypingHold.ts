import { useEffect, useState } from 'react';
import { HALF_SEC_IN_MS } from '../../utils/timing';

/** True until the text has stood still for half a second. */
export function useTypingHold(text: string): boolean {
  const [settledText, setSettledText] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettledText(text), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return settledText !== text;
}
