export const sayPressed = (isPressed: boolean): object => ({ 'aria-pressed': isPressed });
