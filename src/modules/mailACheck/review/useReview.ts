import { useState } from 'react';
import {
  convertMailACheckAddressToAddress,
  convertMailACheckAddressToAddressFormSchema,
} from '@/core/forms/address/addressShapes';
import { useAppSelector } from '@/core/store/hooks';
import { type PendingCheck, selectMailACheck } from '@/domain/banking/bankingSlice';
import { useCheckSource } from '../useCheckSource';
import { useMailCheck } from './useMailCheck';

/** The check with all that it needs, what it costs, and the way to have it mailed. */
export function useReview() {
  const check = toWholeCheck(useAppSelector(selectMailACheck));
  const { mail, isBusy, isSent } = useMailCheck();
  const [memo, setMemo] = useState('');
  const source = useCheckSource(check?.amount ?? 0);
  const { pocket, fee, isEnough } = source;
  const address = convertMailACheckAddressToAddress(check?.address);
  const canSend = isEnough && fee !== undefined && !isSent;
  return {
    ...source,
    check,
    isMissing: !check && !isSent,
    memo,
    setMemo,
    isBusy,
    canSend,
    send() {
      if (!check || !pocket || !address || !canSend) return;
      const { amount, name } = check;
      void mail({ amount, name, address, pocketId: pocket.id, memo: memo.trim() || undefined });
    },
  };
}

function toWholeCheck({ amount, name, address }: PendingCheck) {
  const wholeAddress = convertMailACheckAddressToAddressFormSchema(address);
  return amount && name && wholeAddress ? { amount, name, address: wholeAddress } : undefined;
}
