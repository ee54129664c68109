import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditScoreFTUXHeader: 'Welcome, ${name}',
  creditScoreFTUXHeaderWithoutName: 'Welcome',
  creditScoreFTUXTitle: 'Your credit score is here',
  creditScoreFTUXHeadlineSubtitle: 'Know where you stand',
  creditScoreFTUXSubtitle: 'See what your score is made of, and how to raise it.',
  creditScoreFTUXCard1Title: 'Free, and updated each month',
  creditScoreFTUXCard2Title: 'What moves your score, explained',
  creditScoreFTUXCard3Title: 'Looking at it never lowers it',
  creditScoreFTUXDisclaimer:
    'The score is a VantageScore 4.0. Lenders may use other scores, which can differ.',
  creditScoreFTUXButtonText: 'See my score',
});
