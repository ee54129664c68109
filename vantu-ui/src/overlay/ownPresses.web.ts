const keep = (event: { stopPropagation: () => void }) => event.stopPropagation();

/** The browser's clicks and keys, too, stay with the overlay. */
export const OWN_PRESSES = {
  onStartShouldSetResponder: () => true,
  onClick: keep,
  onKeyDown: keep,
};
