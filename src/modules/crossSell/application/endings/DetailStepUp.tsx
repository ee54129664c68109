import type { ComponentProps } from 'react';
import { BankingStepUp } from '@/components/onboarding/banking/BankingStepUp';
import { useCorrection } from '@/components/onboarding/banking/useCorrection';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { useCrossSellWave } from './useCrossSellWave';

interface Props extends Pick<ComponentProps<typeof BankingStepUp>, 'detail' | 'flow' | 'testID'> {
  /** Ends with the step that the new decision leads to. */
  prepareOutcome: (application: OnboardingApplication) => Promise<() => unknown>;
}

/** Asks once more for what the bank couldn't confirm, and shows what is decided then. */
export function DetailStepUp({ prepareOutcome, ...page }: Props) {
  const correct = useCorrection();
  const runUnderWave = useCrossSellWave();
  return (
    <BankingStepUp
      {...page}
      onSubmit={(details) =>
        runUnderWave(async () => ({ goOn: await prepareOutcome(await correct(details)) }))
      }
    />
  );
}
