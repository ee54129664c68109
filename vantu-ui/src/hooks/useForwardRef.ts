import { type Ref, useImperativeHandle, useRef } from 'react';

/** Lets a component use the element that it also hands to its owner. */
export function useForwardRef<Element>(forwarded: Ref<Element> | undefined) {
  const element = useRef<Element>(null);
  useImperativeHandle(forwarded, () => element.current as Element, []);
  return element;
}
