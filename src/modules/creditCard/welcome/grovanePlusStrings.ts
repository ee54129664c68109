import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardGRVPlusInterstitialTitle: 'Earn ${percentage} back at Grovane',
  creditCardGRVPlusInterstitialTitleWithoutFigure: 'Earn more back at Grovane',
  creditCardGRVPlusInterstitialSubtitle:
    'With your card and a Grovane Plus membership. Without one, you earn ${percentage}.',
  creditCardGRVPlusInterstitialSubtitleWithoutFigure:
    'With your card and a Grovane Plus membership.',
  creditCardGRVPlusInterstitialSubtitleWithoutCard:
    'With a Tamlo credit card and a Grovane Plus membership.',
  creditCardGRVPlusInterstitialJoinTitle: 'Become a member',
  creditCardGRVPlusInterstitialJoinText: 'Grovane Plus is a paid membership. You join at Grovane.',
  creditCardGRVPlusInterstitialConnectTitle: 'Link it to your card',
  creditCardGRVPlusInterstitialConnectText: 'Once, with the email address you use at Grovane.',
  creditCardGRVPlusInterstitialEarnTitle: 'Pay with your card',
  creditCardGRVPlusInterstitialEarnText: 'At Grovane, in the store and online.',
  creditCardGRVPlusInterstitialGetCard: 'See the credit card',
  creditCardGRVPlusInterstitialLink: 'Link my membership',
  creditCardGRVPlusInterstitialLearnMore: 'About Grovane Plus',
});
