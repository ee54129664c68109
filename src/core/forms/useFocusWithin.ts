import { useEffect, useRef, useState } from 'react';

/** Longer than the focus takes from one box to the next. */
const STEP_MS = 50;

/** Takes the boxes as one input: moving between them neither blurs nor focuses it. */
export function useFocusWithin(onLeave?: () => void) {
  const [isWithin, setWithin] = useState(false);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const enter = () => {
    clearTimeout(leaving.current);
    setWithin(true);
  };
  const leave = () => {
    leaving.current = setTimeout(() => {
      setWithin(false);
      onLeave?.();
    }, STEP_MS);
  };
  return { isWithin, enter, leave };
}
