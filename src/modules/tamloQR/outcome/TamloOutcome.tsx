import type { ReactNode } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Confirmation } from 'vantu-ui/templates/Confirmation';

interface TamloOutcomeProps {
  title: string;
  subtitle?: string;
  buttons: ReactNode;
  testID: string;
}

/** The page for whatever isn't a payment. */
export const TamloOutcome = ({ buttons, ...page }: TamloOutcomeProps) => (
  <AnimatedBox flex={1}>
    <Confirmation {...page} icon="AccountSupport" product="Wallet" footer={buttons} />
  </AnimatedBox>
);
