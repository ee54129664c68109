import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { FIVE_SEC_IN_MS } from '../utils/timing';
import { type Announce, AnnouncementContext, type Politeness } from './AnnouncementContext';

const EMPTIED = ' ';

/** A page speaks through a region whose changes are read out; emptying it lets a text be said again. */
export function AnnouncementProvider({ children }: { children: ReactNode }) {
  const [text, setText] = useState('');
  const [politeness, setPoliteness] = useState<Politeness>('assertive');
  const announcer = useMemo(() => {
    const announce: Announce = (next, nextPoliteness = 'assertive') => {
      setText(next);
      setPoliteness(nextPoliteness);
    };
    return { announce };
  }, []);

  useEffect(() => {
    if (text === EMPTIED) return;
    const timer = setTimeout(() => setText(EMPTIED), FIVE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [text]);

  return (
    <AnnouncementContext value={announcer}>
      {children}
      <Box aria-live={politeness} style={styles.region}>
        <Text>{text}</Text>
      </Box>
    </AnnouncementContext>
  );
}

const styles = StyleSheet.create({
  region: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
