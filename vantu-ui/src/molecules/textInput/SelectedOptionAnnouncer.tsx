/*
 * Puts the chosen value, followed by the word for selected, into an invisible box after a delay of
 * MODAL_HIDE_DURATION.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { getKitString } from '../../strings/getKitString';
import { MODAL_HIDE_DURATION } from '../../utils/timing';

interface SelectedOptionAnnouncerProps {
  value?: string;
  'aria-live'?: BoxProps['aria-live'];
}

/** Reads the choice out once the list it was chosen from has gone. */
export function SelectedOptionAnnouncer(props: SelectedOptionAnnouncerProps) {
  const { value } = props;
  const [announced, setAnnounced] = useState<string>();
  useEffect(() => {
    // A value that changes within the delay cancels the timer of the one before, so of two quick
    // choices just the second is put in; the old text stands until then.
    const timer = setTimeout(() => setAnnounced(value), MODAL_HIDE_DURATION);
    return () => clearTimeout(timer);
  }, [value]);
  return (
    <Box
      aria-live={props['aria-live']}
      opacity={0}
      pointerEvents="none"
      style={StyleSheet.absoluteFill}
    >
      <Text>{announced ? `${announced} ${getKitString('selected')}` : null}</Text>
    </Box>
  );
}
