import { addStrings } from '@/core/strings/stringTable';

/** Of the screens, which are named before their code is there. */
addStrings({
  walletAddCardTitle: 'Add a card',
  walletCardSettingsTitle: 'Card settings',
  walletReferralTitle: 'Invite friends',
  walletTransactionTitle: 'Payment',
});
