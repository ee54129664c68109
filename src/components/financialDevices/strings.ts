import { addStrings } from '@/core/strings/stringTable';

addStrings({
  financialDeviceSheetTitle: 'Pay from',
  financialDeviceUseSelected: 'Use this account',
  financialDevicesLoadFailed: 'We couldn’t load your accounts',
  financialDevicesNone: 'No accounts yet',
  financialDevicesNoneText: 'Link one below to pay from it.',
  financialDeviceLinkBankAccount: 'Link a bank account',
  financialDeviceLinkBankManually: 'Enter account and routing numbers',
  financialDeviceVerifyAccount: '${action} ${account}',
  recommended: 'Recommended',
});
