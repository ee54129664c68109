import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { prefersReducedMotion } from '../../motion/prefersReducedMotion';
import type { AmountRowProps } from './amountRowProps';

const MOVE = { duration: 200, easing: 'ease-out' };

/** Stands in the middle: a new character moves all others, which the browser does smoothly. */
export function AmountRow({ accessibilityLabel, children }: AmountRowProps) {
  const row = useRef<HostInstance>(null);
  const lastLeft = useRef<number>(undefined);
  useLayoutEffect(() => {
    const element = row.current as unknown as HTMLElement;
    const { offsetLeft } = element;
    const way = (lastLeft.current ?? offsetLeft) - offsetLeft;
    lastLeft.current = offsetLeft;
    if (!way || prefersReducedMotion()) return;
    element.animate([{ transform: `translateX(${way}px)` }, {}], MOVE);
  });
  return (
    <View ref={row} accessibilityRole="image" accessibilityLabel={accessibilityLabel}>
      <View aria-hidden style={{ flexDirection: 'row' }}>
        {children}
      </View>
    </View>
  );
}
