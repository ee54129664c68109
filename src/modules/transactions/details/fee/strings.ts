import { addStrings } from '@/core/strings/stringTable';

addStrings({
  pocketTransactionBarcodeFeePar1:
    'This fee is for cash that you withdrew or deposited with a barcode at a store.',
  pocketTransactionBarcodeFeePar2:
    'Whether there is a fee, and how much it is, depends on the store.',
  pocketTransactionBarcodeFeePar3: 'The app tells you of any fee before it shows the barcode.',
  pocketTransactionMailACheckFeePar1: 'This fee is for a check that we printed and mailed for you.',
  pocketTransactionMailACheckFeePar2: 'You see the fee for each check before you send it.',
  pocketTransactionAtmFeePar1: 'This fee is for using an ATM outside our network.',
  pocketTransactionAtmFeePar2:
    'The ATM’s owner may have added a fee of their own. To avoid ours, use an ATM in our network.',
  pocketTransactionOctFeePar1:
    'This fee is for cash that you withdrew with your card at the counter of a bank.',
  pocketTransactionOctFeePar2: 'To avoid it, use an ATM in our network.',
  pocketTransactionInstantTransferFeePar1:
    'This fee is for an instant transfer to a debit card. It depends on the amount, and you see it before you confirm.',
  pocketTransactionInstantTransferFeePar2:
    'A transfer to your bank account takes longer and has no fee.',
  learnMoreText: 'Learn more',
});
