import type { ReactNode } from 'react';
import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';

type GateOptions = {
  availabilityFlags: BankingAvailabilityFlagKey[];
  /** False for what stands in place of the features while one of them is missing. */
  showWhenAvailable?: boolean;
};

/**
 * Makes a gate for pieces of a screen that only have a use while all these features of the checking
 * account are in service.
 */
export const withBankingFeatureAvailability = (options: GateOptions) => (piece: ReactNode) => (
  <Gate {...options}>{piece}</Gate>
);

function Gate(props: GateOptions & { children: ReactNode }) {
  const { availabilityFlags, showWhenAvailable = true, children } = props;
  const { flags } = useBankingFeaturesAvailability();
  const isAvailable = availabilityFlags.every((key) => isBankingFeatureAvailable(flags[key]));
  return isAvailable === showWhenAvailable ? children : null;
}
