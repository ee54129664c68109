import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';

const SETTLE = { opacity: 1, translateY: -6, durationMs: 400, delayMs: 300 };
const APPEAR = { opacity: 0, durationMs: 400, delayMs: 350 };

interface Props {
  children: ReactNode;
}

/** A card, and what stands above it, settle once their screen has come in. */
export const SettlingCard = ({ children }: Props) => (
  <AnimatedBox entering={SETTLE} disabledExiting>
    {children}
  </AnimatedBox>
);

/** What is done with the card follows a moment later. */
export const AppearingCardControls = ({ children }: Props) => (
  <AnimatedBox entering={APPEAR} disabledExiting>
    {children}
  </AnimatedBox>
);
