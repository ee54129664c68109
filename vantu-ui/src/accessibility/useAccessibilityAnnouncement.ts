import { useEffect } from 'react';
import type { Politeness } from './AnnouncementContext';
import { useImperativeAccessibilityAnnouncement } from './useImperativeAccessibilityAnnouncement';

interface Announcement {
  stringToAnnounce: string;
  shouldAnnounce: boolean;
  delayMs?: number;
  announcementType?: Politeness;
}

/** Announces a text while it holds, and a blank once it doesn't. */
export function useAccessibilityAnnouncement(announcement: Announcement): void {
  const { stringToAnnounce, shouldAnnounce, delayMs, announcementType } = announcement;
  const announce = useImperativeAccessibilityAnnouncement();
  useEffect(() => {
    const text = shouldAnnounce ? stringToAnnounce : ' ';
    if (!delayMs) {
      announce(text, announcementType);
      return;
    }
    const timer = setTimeout(() => announce(text, announcementType), delayMs);
    return () => clearTimeout(timer);
  }, [announce, announcementType, delayMs, shouldAnnounce, stringToAnnounce]);
}
