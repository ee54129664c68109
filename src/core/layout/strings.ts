import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loadFailedText: 'Check your connection and try again.',
  loadFailedByUsText: 'Something went wrong on our side. Please try again in a moment.',
  loadFailedRetry: 'Try again',
  pageLoadFailedTitle: 'We couldn’t load this page',
  notFoundTitle: 'We can’t find this',
  notFoundText: 'It may be gone, or the link that led here may be wrong.',

  tamloHeaderPointsText: 'Get $${cashBack} in points when you spend $${cashSpent}.${expText}',
  tamloHeaderPointsTextv2: 'Spend $${cashSpent} and get $${cashBack} back in points.${expText}',
  tamloDealSeeTermsLinkText: 'See terms',
});
