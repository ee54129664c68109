/*
 * Draws one fixed word, with no props and no state.
 */
import { Text } from 'react-native';

export function Probe() {
  return <Text>lazy</Text>;
}
