import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { CardFieldName } from './cardVaultTypes';
import { standInReveal } from './standInReveal';

const FIELDS = { CARD_NUMBER: 'pan', CARD_EXPIRY: 'expiry', CARD_CVC: 'cvc' } as const;

/** Plays a label of the vault's software. A press on the number copies it there. */
export function StandInCardLabel({ name }: { name: CardFieldName }) {
  const text = useSyncExternalStore(
    standInReveal.subscribe,
    () => standInReveal.data[FIELDS[name]],
  );
  if (name !== 'CARD_NUMBER') return <Text style={styles.text}>{text}</Text>;
  const copy = () => {
    for (const listener of standInReveal.copyListeners) listener();
  };
  return (
    <Pressable accessibilityRole="button" onPress={copy}>
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ text: { color: 'white', fontSize: 16 } });
