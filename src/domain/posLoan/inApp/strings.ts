import { addStrings } from '@/core/strings/stringTable';

addStrings({ commandThingPosLoan: 'your loan' });
