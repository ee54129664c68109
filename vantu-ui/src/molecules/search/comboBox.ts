import type { ComboBoxState } from './comboBoxState';

/** Screen readers of phones find the list by themselves. */
export const describeComboBox = (_state: ComboBoxState): object => ({});

export const suggestionList: object = {};
export const suggestionRow: object = {};

/** On a phone the page is scrolled by hand. */
export const scrollToRow = (_nativeID: string) => {};
