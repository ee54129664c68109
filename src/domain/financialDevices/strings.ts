import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuDebit: 'Tamlo Debit',
  cardNumberLastFourText: 'Ending in ${cardNumberLastFour}',
});
