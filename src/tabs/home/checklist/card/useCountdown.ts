import { useEffect, useEffectEvent, useState } from 'react';
import { readDate } from '@/core/dates/readDate';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { formatTimeLeft } from './formatTimeLeft';

const msUntil = (end: string) => readDate(end).getTime() - Date.now();

/** The time left until then, as a text that runs. */
export function useCountdown(end: string, onEnd: () => void): string {
  const [text, setText] = useState(() => formatTimeLeft(msUntil(end)));
  const tick = useEffectEvent(() => {
    const left = msUntil(end);
    setText(formatTimeLeft(left));
    if (left <= 0) onEnd();
  });
  useEffect(() => {
    const timer = setInterval(tick, ONE_SEC_IN_MS);
    return () => clearInterval(timer);
  }, []);
  return text;
}
