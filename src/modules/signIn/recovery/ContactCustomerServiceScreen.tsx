import { ContactSupportPage } from '@/components/onboarding/decisionPages/ContactSupportPage';
import { useLazySelector } from '@/core/store/hooks';
import { selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

/** Whoever came from an offer of the checking account is led back to it. */
export function ContactCustomerServiceScreen() {
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const offerChecking = useCrossSellEntryPoint();
  const { exitOnboarding } = useExitOnboarding();
  return (
    <ContactSupportPage
      onDone={() => {
        const entryPoint = getEntryPoint();
        if (entryPoint) void offerChecking(entryPoint);
        else exitOnboarding();
      }}
      testID="contact-customer-service"
      buttonTestID="contact-customer-service-button"
    />
  );
}
