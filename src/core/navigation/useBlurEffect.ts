import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the customer leaves the screen, with what the screen knows then. */
export function useBlurEffect(onBlur: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent(onBlur);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
}
