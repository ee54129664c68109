import { TextInput } from 'react-native';

/** The field in which the customer types now. */
export const focusedInput = (): unknown => TextInput.State.currentlyFocusedInput();
