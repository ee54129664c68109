import { useEffect, useState } from 'react';
import { DEBOUNCE_MS } from '../../theme/pincodeConstants';
import type { PasscodeLook } from './PasscodeBox';
import { PasscodeFilled } from './PasscodeFilled';
import { PasscodeLabel } from './PasscodeLabel';

/** A digit that turns into a diamond a moment after it was typed. */
export function TypedDigit({ digit, ...look }: PasscodeLook & { digit: string }) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DEBOUNCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <PasscodeLabel {...look} value={digit} isVisible />
      <PasscodeFilled {...look} isFocused={isSettled} />
    </>
  );
}
