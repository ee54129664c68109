import { addStrings } from '@/core/strings/stringTable';

addStrings({
  navigationFindAnATMTitle: 'Find an ATM',
  findAnATMInterstitialTitle: 'Get cash without a fee',
  findAnATMInterstitialSubTitle: 'With Cash plus, thousands of ATMs are free for you.',
  findAnATMValueProp1: 'See the free ATMs near you',
  findAnATMValueProp2: 'Take out cash with your debit card',
  findAnATMValueProp3: 'No fee from us, and none from the ATM',
});
