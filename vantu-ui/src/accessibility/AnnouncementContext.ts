import { createContext, useContext, useEffect } from 'react';

export type Politeness = 'assertive' | 'polite';
export type Announce = (text: string, politeness?: Politeness) => void;

/** Speaks to the screen reader. */
export const AnnouncementContext = createContext<{ announce: Announce }>({ announce: () => {} });

export default AnnouncementContext;

/** For announcing from event handlers. */
export const useImperativeAccessibilityAnnouncement = () =>
  useContext(AnnouncementContext).announce;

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
