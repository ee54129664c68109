import { Keyboard } from 'react-native';

/** How much of the window's bottom the on-screen keyboard covers. */
export const getKeyboardInset = (): number => Keyboard.metrics()?.height ?? 0;
