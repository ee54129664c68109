/** Says that a button stays on until it is pressed again. */
export const sayPressed = (isPressed: boolean) => ({ accessibilityState: { selected: isPressed } });
