import { addStrings } from '@/core/strings/stringTable';

addStrings({
  financialDeviceSheetTitle: 'Pay from',
  financialDeviceUseSelected: 'Use this account',
  financialDevicesLoadFailed: 'We couldn’t load your accounts',
  financialDevicesNone: 'No account to pay from',
  financialDevicesNoneText: 'Link one below. If your bank’s link has expired, link it again.',
  financialDeviceLinkBankAccount: 'Link a bank account',
  financialDeviceLinkBankManually: 'Enter account and routing numbers',
  financialDeviceVerifyAccount: '${action} ${account}',
  recommended: 'Recommended',
});
