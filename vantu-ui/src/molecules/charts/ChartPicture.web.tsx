import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import type { ChartPictureProps } from './chartPictureProps';

/** A page has no value for a picture: its figures are a text that is only heard. */
export const ChartPicture = (props: ChartPictureProps) => {
  const { chartAccessibilityLabel, summary, children, ...box } = props;
  return (
    <Box {...box} role="group" aria-label={chartAccessibilityLabel}>
      {summary ? <Text style={styles.summary}>{summary}</Text> : null}
      <Box aria-hidden>{children}</Box>
    </Box>
  );
};

const styles = StyleSheet.create({
  summary: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
