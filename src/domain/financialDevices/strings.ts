import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantuDebit: 'Tamlo Checking',
  cardNumberLastFourText: 'Ending in ${cardNumberLastFour}',
});
