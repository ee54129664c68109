import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  creditScoreBandBelowAverage: 'Below average',
  creditScoreBandAverage: 'Average',
  creditScoreBandGood: 'Good',
  creditScoreBandExcellent: 'Excellent',
});
