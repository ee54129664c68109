import { useEffect, useRef } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import './strings';

interface FoundOptions {
  /** Shows only after a search, and is news from the start. */
  isAnswer?: boolean;
}

/**
 * Has the screen reader say how many rows a list shows once a search or filter has changed them. An empty list says
 * itself why. Pass nothing while the rows are on their way.
 */
export function useSayFound(rows: readonly string[] | undefined, options: FoundOptions = {}): void {
  const announce = useImperativeAccessibilityAnnouncement();
  const last = useRef(options.isAnswer ? '' : undefined);
  const found = rows?.join();
  const count = rows?.length ?? 0;
  useEffect(() => {
    if (found === undefined || found === last.current) return;
    const isNews = last.current !== undefined && count > 0;
    last.current = found;
    if (!isNews) return;
    const text = templateTs1(count === 1 ? 'searchFoundOne' : 'searchFoundMany', { count });
    const timer = setTimeout(() => announce(text, 'polite'), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [announce, count, found]);
}
