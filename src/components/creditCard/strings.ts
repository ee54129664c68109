import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardActivated: 'Your credit card is active',

  creditCardCustomAmountTitle: 'How much each time?',
  creditCardCustomAmountLabel: 'Amount in dollars',
  creditCardCustomAmountSubmit: 'Use this amount',
  creditCardCustomAmountLimit: 'Enter up to ${maximum}.',
});
