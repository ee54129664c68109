import { useEffect, useRef } from 'react';
import { useImperativeAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import './strings';

/**
 * Has the screen reader say how many rows a list shows once the customer has changed its search or filter, not when it
 * grows by itself or by scrolling. An empty list says itself why. Pass no rows while they are on their way.
 */
export function useSayFound(rows: readonly string[] | undefined, search: string): void {
  const announce = useImperativeAccessibilityAnnouncement();
  const last = useRef<{ found?: string; search?: string }>({ search });
  const found = rows?.join();
  const count = rows?.length ?? 0;
  useEffect(() => {
    if (found === undefined) last.current.found = undefined;
    // The rows of the search before may stay until those of this one are there.
    if (found === last.current.found) return;
    const timer = setTimeout(() => {
      const isNews = search !== last.current.search;
      // Whatever follows on nothing is news.
      last.current = { found, search: isNews && count === 0 ? undefined : search };
      if (!isNews || count === 0) return;
      announce(
        templateTs1(count === 1 ? 'searchFoundOne' : 'searchFoundMany', { count }),
        'polite',
      );
    }, HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [announce, count, found, search]);
}
