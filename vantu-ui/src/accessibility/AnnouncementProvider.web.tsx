import { type ReactNode, useMemo, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { usePlaceAbovePage } from '../overlay/usePlaceAbovePage';
import { FIVE_SEC_IN_MS } from '../utils/timing';
import { type Announce, AnnouncementContext, type Politeness } from './AnnouncementContext';

interface Said {
  text: string;
  politeness: Politeness;
  /** Each announcement is a new element: the same text said again is then a change, too. */
  turn: number;
}

const POLITENESSES: Politeness[] = ['polite', 'assertive'];

/**
 * A page speaks through regions whose additions are read out, and are emptied for who reads on. They hold all that was
 * said lately, as one text in another's place would keep that from being heard, and lie outside the app, which an open
 * dialog silences.
 */
export function AnnouncementProvider({ children }: { children: ReactNode }) {
  const [said, setSaid] = useState<Said[]>([]);
  const place = usePlaceAbovePage();
  const announcer = useMemo(() => {
    let turns = 0;
    const announce: Announce = (text, politeness = 'assertive', outdated) => {
      turns += 1;
      const turn = turns;
      setSaid((before) => {
        const kept = before.filter((other) => other.text !== outdated);
        return text.trim() ? [...kept, { text, politeness, turn }] : kept;
      });
      setTimeout(
        () => setSaid((now) => now.filter((other) => other.turn !== turn)),
        FIVE_SEC_IN_MS,
      );
    };
    return { announce };
  }, []);

  return (
    <AnnouncementContext value={announcer}>
      {children}
      {createPortal(
        POLITENESSES.map((politeness) => (
          <Box key={politeness} aria-live={politeness} style={styles.region}>
            {said
              .filter((one) => one.politeness === politeness)
              .map(({ text, turn }) => (
                <Text key={turn}>{text}</Text>
              ))}
          </Box>
        )),
        place,
      )}
    </AnnouncementContext>
  );
}

const styles = StyleSheet.create({
  region: { position: 'absolute', top: 0, left: 0, opacity: 0, pointerEvents: 'none' },
});
