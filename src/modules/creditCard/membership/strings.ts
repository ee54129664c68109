import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardLinkGRVPlusTitle: 'Link your Grovane Plus',
  creditCardLinkGRVPlusSubtitle:
    'Members earn ${memberPercentage} cash back at Grovane instead of ${percentage}.',
  creditCardLinkGRVPlusSubtitleWithoutFigures: 'Members earn more cash back at Grovane.',
  creditCardLinkGRVPlusEmailLabel: 'Email address at Grovane',
  creditCardLinkGRVPlusButton: 'Link membership',
  creditCardLinkGRVPlusLearnMore: 'About Grovane Plus',

  creditCardLinkGRVPlusSuccessTitle: 'Your membership is linked',
  creditCardLinkGRVPlusSuccessText: 'You now earn the most at Grovane with your card.',
  creditCardLinkGRVPlusLinkedTitle: 'Your Grovane Plus is linked',
  creditCardLinkGRVPlusLinkedText: 'You earn the most at Grovane with your card.',

  creditCardLinkGRVPlusErrorTitle: 'Your membership isn’t linked',
  creditCardLinkGRVPlusErrorBody:
    'Check that it’s the email address of your Grovane account, then try again.',
  /** In the middle of a sentence. */
  creditCardLinkGRVPlusThing: 'your membership',
  creditCardLinkGRVPlusErrorTryAgain: 'Try again',
});
