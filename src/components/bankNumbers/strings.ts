import { addStrings } from '@/core/strings/stringTable';

addStrings({
  financialDeviceLinkBankManuallyInfoLink: 'Where do I find these?',
  financialDeviceAccountNumberError: 'Enter 4 to 17 digits.',
  financialDeviceRoutingNumberError: 'Enter all nine digits.',
  financialDeviceCheckPicture:
    'A check with the routing number at the bottom left and the account number beside it',
});
