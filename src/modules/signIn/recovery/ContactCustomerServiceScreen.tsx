import { ContactSupportPage } from '@/components/onboarding/decisionPages/ContactSupportPage';

export const ContactCustomerServiceScreen = () => (
  <ContactSupportPage
    testID="contact-customer-service"
    buttonTestID="contact-customer-service-button"
  />
);
