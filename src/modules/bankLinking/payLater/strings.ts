import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loanBankAccountNotAdded: 'Your bank account wasn’t added',
  loanBankAccountNotAddedText: 'No money moved. Try again, or pay with a debit card.',
});
