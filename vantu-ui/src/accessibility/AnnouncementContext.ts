import { createContext, useContext, useEffect, useRef } from 'react';

export type Politeness = 'assertive' | 'polite';
/** An outdated text, said before, needn't stay where who reads on would find it. */
export type Announce = (text: string, politeness?: Politeness, outdated?: string) => void;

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
  const before = useRef<string>(undefined);
  useEffect(() => {
    const say = () => {
      const text = shouldAnnounce ? stringToAnnounce : ' ';
      announce(text, announcementType, before.current);
      before.current = text;
    };
    if (!delayMs) return say();
    const timer = setTimeout(say, delayMs);
    return () => clearTimeout(timer);
  }, [announce, announcementType, delayMs, shouldAnnounce, stringToAnnounce]);
}
