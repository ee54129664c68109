import { addStrings } from '@/core/strings/stringTable';

/** Of the screens, which are named before their code is there. */
addStrings({
  walletCardSettingsTitle: 'Card settings',
  walletReferralTitle: 'Invite friends',
  walletTransactionTitle: 'Payment',
});
