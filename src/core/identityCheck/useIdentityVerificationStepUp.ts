/*
 * Hands a screen the step-up context and tells that context which product the screen is for.
 */
import { useContext, useEffect } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { IdentityVerificationStepUpContext } from './IdentityVerificationStepUpContext';

/** For screens whose requests may need the customer's identity verified first. */
export function useIdentityVerificationStepUp(productType: ProductName) {
  const stepUp = useContext(IdentityVerificationStepUpContext);
  if (!stepUp) {
    throw new Error(
      'useIdentityVerificationStepUp must be used within the IdentityVerificationStepUpProvider.',
    );
  }
  const { setProductType } = stepUp;
  // Runs after the render and again when the product changes. React takes what `setProductType`
  // returns as the effect's result, so a returned function would run as its cleanup.
  useEffect(() => setProductType(productType), [setProductType, productType]);
  return stepUp;
}
