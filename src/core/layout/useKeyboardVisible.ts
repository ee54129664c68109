import { useKeyboardInset } from 'vantu-ui/hooks/useKeyboardInset';

/** Whether the on-screen keyboard shows. */
export const useKeyboardVisible = (): boolean => useKeyboardInset() > 0;
