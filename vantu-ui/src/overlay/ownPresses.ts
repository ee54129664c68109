/**
 * An overlay may belong to a component inside a pressable, which would take presses on the
 * overlay for its own.
 */
export const OWN_PRESSES = { onStartShouldSetResponder: () => true };
