import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { FIVE_SEC_IN_MS } from '../utils/timing';
import { type Announce, AnnouncementContext, type Politeness } from './AnnouncementContext';

const EMPTIED = ' ';

interface Said {
  text: string;
  politeness: Politeness;
  /** Each announcement is a new element: the same text said again is then a change, too. */
  turn: number;
}

/** A page speaks through a region whose changes are read out, and is emptied for who reads on. */
export function AnnouncementProvider({ children }: { children: ReactNode }) {
  const [said, setSaid] = useState<Said>({ text: '', politeness: 'assertive', turn: 0 });
  const announcer = useMemo(() => {
    const announce: Announce = (text, politeness = 'assertive') =>
      setSaid(({ turn }) => ({ text, politeness, turn: turn + 1 }));
    return { announce };
  }, []);

  useEffect(() => {
    if (said.text === EMPTIED) return;
    const timer = setTimeout(() => setSaid({ ...said, text: EMPTIED }), FIVE_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [said]);

  return (
    <AnnouncementContext value={announcer}>
      {children}
      <Box aria-live={said.politeness} style={styles.region}>
        <Text key={said.turn}>{said.text}</Text>
      </Box>
    </AnnouncementContext>
  );
}

const styles = StyleSheet.create({
  region: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
