/*
 * Splits the check results into failed and passed names for a log entry.
 */
import type { AddressErrors } from './addressValidationConfig';

export function formatAddressValidationErrorForLogging(errors: AddressErrors) {
  // The strict comparison leaves an undefined entry out of both lists. With PO_BOX true and CMRA
  // false, the lists are PO_BOX and CMRA.
  const statesThat = (hasFailed: boolean) =>
    Object.entries(errors)
      .filter(([, failed]) => failed === hasFailed)
      .map(([state]) => state);
  return { failedValidations: statesThat(true), passedValidations: statesThat(false) };
}
