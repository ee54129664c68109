import { useContext } from 'react';
import { AnnouncementContext } from './AnnouncementContext';

/** For announcing from event handlers. */
export const useImperativeAccessibilityAnnouncement = () =>
  useContext(AnnouncementContext).announce;
