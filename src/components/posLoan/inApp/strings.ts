import { addStrings } from '@/core/strings/stringTable';

addStrings({ posLoanLoadFailed: 'We couldn’t load your loan' });
