import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({ loanCardRemainingBalanceSubheader: 'Remaining balance' });
