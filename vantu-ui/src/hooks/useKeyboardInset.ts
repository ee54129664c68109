import { useEffect, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';
import { isIOS } from '../utils/platform';

/** How much of the window's bottom the on-screen keyboard covers. */
export function useKeyboardInset(): number {
  const [inset, setInset] = useState(() => insetOf(Keyboard.metrics()?.screenY));
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', ({ endCoordinates }) =>
        setInset(insetOf(endCoordinates.screenY)),
      ),
      Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setInset(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return inset;
}

/** From the keyboard's upper edge: its own height leaves out the system's bar below it. */
const insetOf = (top?: number) =>
  top === undefined ? 0 : Math.max(0, Dimensions.get('screen').height - top);
