import { addStrings } from '@/core/strings/stringTable';

addStrings({
  financialDeviceLinkBankManuallyScreen: 'Add a bank account',
  financialDeviceLinkBankManuallyTitle: 'What are your account’s numbers?',
  financialDeviceLinkBankManuallySubtitle: 'You’ll be able to pay from it right away.',
  financialDeviceLinkBankManuallyButton: 'Add account',
  financialDeviceLinkBankManuallyErrorTitle: 'We couldn’t add this account',
  financialDeviceLinkBankManuallyErrorSubtitle:
    'Check both numbers, then try again. No money moved.',
  financialDeviceLinkBankManuallyInfoScreen: 'Account and routing numbers',
  financialDeviceLinkBankManuallyInfoTitle: 'They’re at the bottom of your checks',
  financialDeviceLinkBankManuallyInfoSubtitle:
    'The routing number has nine digits and comes first. The account number is next to it. Your bank’s app shows both too.',
  financialDeviceManualVerificationInfoHeader: 'We’re checking your account',
  financialDeviceManualVerificationInfoSubheader:
    'That takes up to three business days, and you don’t have to do anything. You can pay from it as soon as we’re done.',
});
