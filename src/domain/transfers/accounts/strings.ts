import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankAccount: 'Bank account',
});
