/** On a phone the list is scrolled by hand. */
export const listKeys = (_list: { isOpen: boolean; close: () => void }): object => ({});

/** Phones keep no focus on what was pressed. */
export const focusField = (_box: unknown) => {};

/** On a phone the page scrolls to the list. */
export const showList = (_list: unknown) => {};
