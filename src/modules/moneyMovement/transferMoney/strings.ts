import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferExternalTitle: 'External',
  transferMoneyInternalAmountLabel: 'Amount to move between your accounts',
  transferMoneyExternalAmountLabel: 'Amount to move to another bank',
  transferMoneyInternalUnavailableText: 'You can’t move money between your accounts right now.',
  transferMoneyExternalUnavailableText:
    'You can’t move money to a bank or card right now. If your account is overdrawn, add money first.',
  transferMoneyStaysInsideText: 'This account can’t send money out. Choose another one.',
});
