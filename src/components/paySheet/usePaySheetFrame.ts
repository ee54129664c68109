import { createContext, useContext, useEffect } from 'react';

interface PaySheetFrame {
  close: () => void;
  /** The sheet can't be closed, nor the screen below it left, while a payment is being made. */
  setIsPaying: (isPaying: boolean) => void;
}

export const PaySheetFrameContext = createContext<PaySheetFrame>({
  close: () => {},
  setIsPaying: () => {},
});

export const usePaySheetFrame = () => useContext(PaySheetFrameContext);

/** Whoever closed the sheet meanwhile wouldn't hear how the payment ended. */
export function useHoldPaySheet(isPaying: boolean): void {
  const { setIsPaying } = usePaySheetFrame();
  useEffect(() => {
    if (!isPaying) return;
    setIsPaying(true);
    return () => setIsPaying(false);
  }, [isPaying, setIsPaying]);
}
