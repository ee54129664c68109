import { useEffect, useEffectEvent } from 'react';

interface SettledValue {
  value: string;
  /** The value in the shape that the input gives it. */
  formatted: string;
  onChangeText?: (text: string) => void;
}

/** Gives the owner the shaped form of a value that came in any other, such as a prefilled one. */
export function useSettledValue({ value, formatted, onChangeText }: SettledValue) {
  const report = useEffectEvent((text: string) => onChangeText?.(text));
  useEffect(() => {
    if (formatted !== value) report(formatted);
  }, [formatted, value]);
}
