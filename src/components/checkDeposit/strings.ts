import { addStrings } from '@/core/strings/stringTable';

addStrings({
  remoteCheckDepositHeader: 'Check deposit',
  rdcSubmittedReferenceNumber: 'Reference number',
});
