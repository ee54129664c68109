/*
 * Registers the gauge's words on import; the band keys end in what scoreBand returns.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditScoreBandBelowAverage: 'Below average',
  creditScoreBandAverage: 'Average',
  creditScoreBandGood: 'Good',
  creditScoreBandExcellent: 'Excellent',
  creditScoreNoScore: 'No score yet',
});
