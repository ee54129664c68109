/** Phones keep a button as it is that only says that it is disabled. */
export const useSaidDisabled = (isDisabled: boolean): object => ({ 'aria-disabled': isDisabled });
