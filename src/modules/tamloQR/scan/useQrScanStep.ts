import { useState } from 'react';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectTamloQrCode, updateTamloQrCode } from '@/domain/wallet/tamloSlice';
import { decodeGrovanePayQrCode } from '../payment/grovanePayQrCode';

/** Takes the first code of a register, and no other after it: the next one may belong to a neighbour. */
export function useQrScanStep() {
  const dispatch = useAppDispatch();
  const hasCode = useAppSelector(selectTamloQrCode) !== undefined;
  const getQrCode = useLazySelector(selectTamloQrCode);
  const [isForeignCode, setIsForeignCode] = useState(false);
  return {
    hasCode,
    /** What was read last isn't a register's code. */
    isForeignCode,
    onRead: (text: string) => {
      if (getQrCode()) return;
      const isRegister = decodeGrovanePayQrCode(text) !== undefined;
      setIsForeignCode(!isRegister);
      if (isRegister) dispatch(updateTamloQrCode(text));
    },
  };
}
