import { addStrings } from '@/core/strings/stringTable';

addStrings({
  rdcSubmittedReferenceNumber: 'Reference number',
});
