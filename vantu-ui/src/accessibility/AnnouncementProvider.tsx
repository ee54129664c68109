import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { AnnouncementContext } from './AnnouncementContext';

const announcer = {
  announce: (text: string) => AccessibilityInfo.announceForAccessibility(text),
};

export const AnnouncementProvider = ({ children }: { children: ReactNode }) => (
  <AnnouncementContext value={announcer}>{children}</AnnouncementContext>
);
