import { addStrings } from '@/core/strings/stringTable';

addStrings({
  redeemPointsCreditCardPayee: 'your credit card',
  redeemPointsInsufficientRefusalText: 'You have fewer points than that. Try a smaller amount.',
  redeemPointsMinimumRefusalText: 'It takes 25 points or more. Try a larger amount.',
});
