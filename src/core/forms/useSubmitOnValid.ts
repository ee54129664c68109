import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';

type Form = {
  isValid: boolean;
  /** An answer of the back end may be shown at a value that is valid in itself. */
  hasErrors: boolean;
  onSubmit: () => unknown;
};

/** Submits a form by itself, once each time that it becomes valid. */
export function useSubmitOnValid({ isValid, hasErrors, onSubmit }: Form) {
  const latestOnSubmit = useLatestRef(onSubmit);
  const isReady = isValid && !hasErrors;
  useEffect(() => {
    if (isReady) latestOnSubmit.current();
  }, [isReady, latestOnSubmit]);
}
