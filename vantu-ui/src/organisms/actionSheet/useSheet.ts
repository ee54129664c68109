import { useCallback, useRef } from 'react';

/** Opens and closes a sheet. */
export interface SheetHandle {
  present: () => void;
  close: () => void;
}

export function useSheet() {
  const actionSheetRef = useRef<SheetHandle>(null);
  const openSheet = useCallback(() => actionSheetRef.current?.present(), []);
  const closeSheet = useCallback(() => actionSheetRef.current?.close(), []);
  return { actionSheetRef, openSheet, closeSheet };
}
