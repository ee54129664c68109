/** For a button that takes no presses just now, but looks and stays as it is. */
export const useSaidDisabled = (isDisabled: boolean): object => ({ 'aria-disabled': isDisabled });
