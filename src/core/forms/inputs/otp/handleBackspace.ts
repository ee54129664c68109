/** Empties the box, or the one before it when it is empty already. */
export function handleBackspace(passcodeArray: readonly string[], index: number) {
  const shouldFocus = !passcodeArray[index] && index > 0;
  const newFocusIndex = shouldFocus ? index - 1 : index;
  return {
    newPasscode: passcodeArray.map((digit, box) => (box === newFocusIndex ? '' : digit)),
    newFocusIndex,
    shouldFocus,
  };
}
