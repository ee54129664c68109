const keep = (event: { stopPropagation: () => void }) => event.stopPropagation();

/** The browser's clicks and keys, too, stay with the overlay. */
export const OWN_PRESSES = {
  // Readers would call all that is in it clickable.
  role: 'none' as const,
  onStartShouldSetResponder: () => true,
  onClick: keep,
  onKeyDown: keep,
};
