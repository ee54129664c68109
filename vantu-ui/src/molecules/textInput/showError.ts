import type { HostInstance } from 'react-native';

/** Phones have room for a form and what is said of it, once their keyboard has closed. */
export const showError = (_line: HostInstance | null) => {};
