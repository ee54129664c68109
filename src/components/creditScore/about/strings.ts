/*
 * Registers the texts of the page on the credit score as soon as it is imported. The limits of the
 * bands are plain words here and don't follow a change of SCORE_RANGE or scoreBand.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  vantageScore4About: 'About your credit score',
  vantageScore4Description:
    'You see your VantageScore 4.0. It ranges from 300 to 850, and the higher it is, the better.',
  vantageScoreBulletHeader: 'What the numbers mean:',
  vantageScore4RangeBelowAverage: '300 to 600: below average',
  vantageScore4RangeAverage: '601 to 660: average',
  vantageScore4RangeGood: '661 to 780: good',
  vantageScore4RangeExcellent: '781 to 850: excellent',
  vantageScoreFooter:
    'Lenders may use other scores, which can differ. Looking at your score here doesn’t change it.',
});
