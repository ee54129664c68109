import { addStrings } from '@/core/strings/stringTable';

addStrings({
  manageLoanAutopayPaymentMethodText: 'Ending in ${last4}',
  manageLoanAutopayPaymentMethodFromVostrelText: 'Ending in ${last4}, saved with Vostrel',
});
