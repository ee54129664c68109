import { type RefObject, useInsertionEffect, useRef } from 'react';

/** Holds the value of the last render, for functions that must keep their identity. */
export function useLatestRef<T>(value: T): RefObject<T> {
  const ref = useRef(value);
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}
