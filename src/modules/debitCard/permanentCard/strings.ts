import { addStrings } from '@/core/strings/stringTable';

addStrings({
  permanentCardConfirmHeader: 'Where should we send your card?',
  permanentCardDifferentAddress: 'Use a different address',
  permanentCardOrdering: 'Ordering your card',
  permanentCardOrderedHeader: 'Your card is on its way',
  permanentCardOrderedSubheader: 'It arrives by mail in 7 to 10 business days.',
  mailACheckVerifiedAddress: 'We’ll mail it to',
  mailACheckOriginalAddress: 'Your address on file',
  permanentCardNoAddress: 'We don’t have your address yet',

  editHomeAddressHeader: 'Find your address',
  permanentCardSearchSubheader: 'A PO box is fine.',
  mailACheckRecipientAddress: 'Street address',
  permanentCardConfirmSearchHeader: 'Check your address',

  temporaryCardExpirationStatusScreenExpiredHeader: 'Your temporary card has expired',
  temporaryCardExpirationStatusScreenExpiredSubheader:
    'Order your permanent card to keep paying. It’s free, and your money is safe.',
  temporaryCardExpirationStatusScreenExpiringSoonHeader: 'Your temporary card expires soon',
  temporaryCardExpirationStatusScreenExpiringSoonSubheader:
    'You can pay with it until ${expirationDate}. Order your permanent card now, so that it arrives in time.',
  temporaryCardExpirationStatusScreenConfirmButton: 'Order my card',
});
