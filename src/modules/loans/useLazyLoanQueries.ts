/*
 * Reloads the loans on a pull and tells whether that reload is still running.
 */
import { useState } from 'react';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useLazyGetLoanPocketsQuery } from '@/domain/banking/endpoints/bankingPocketsApi';

/** What a pull on the loans screen does. */
export function useLazyLoanQueries({ userId }: { userId: string }) {
  const [getLoanPockets] = useLazyGetLoanPocketsQuery();
  const [isLoading, setIsLoading] = useState(false);
  const reload = async () => {
    setIsLoading(true);
    // The lazy query's promise resolves even when the request fails, so the loading flag is
    // cleared either way.
    await getLoanPockets({ userId });
    setIsLoading(false);
  };
  return { isLoading, trigger: useRefetchOrDelay(reload) };
}
