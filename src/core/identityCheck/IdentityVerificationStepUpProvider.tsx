import { type PropsWithChildren, useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { createCallWithStepUp, type StepUp } from './createCallWithStepUp';
import { IdentityVerificationStepUpContext } from './IdentityVerificationStepUpContext';

/** Sends the requests of screens, and has the customer's identity verified when one needs it. */
export function IdentityVerificationStepUpProvider({ children }: PropsWithChildren) {
  const [productType, setProductType] = useState<ProductName>('Brand');
  // Kept while it fades out.
  const [stepUp, setStepUp] = useState<StepUp>();
  const [isVisible, setIsVisible] = useState(false);
  const [service] = useState(() => ({
    setProductType,
    callWithStepUp: createCallWithStepUp({
      show(next) {
        setStepUp(next);
        setIsVisible(true);
      },
      hide: () => setIsVisible(false),
    }),
  }));
  return (
    <IdentityVerificationStepUpContext value={service}>
      {children}
      {stepUp && <stepUp.Flow {...stepUp.props} productType={productType} isVisible={isVisible} />}
    </IdentityVerificationStepUpContext>
  );
}
