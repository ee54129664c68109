import { TextInput } from 'react-native';

/** The field in which the customer types now. */
export const focusedInput = (): unknown => TextInput.State.currentlyFocusedInput();

/** On a phone the keyboard doesn't keep anybody from the button they have pressed. */
export const watchMoves = () => ({ hasMoved: () => false, stopWatching: () => {} });
