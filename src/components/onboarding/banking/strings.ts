import { addStrings } from '@/core/strings/stringTable';
import '../decisionPages/strings';
import '../strings';

/** What speaks for the account. */
addStrings({
  onboardBankingWelcomeTitle: 'Checking that pays you back',
  onboardBankingWelcomeSubtitle: 'Open your account in a few minutes. There’s no monthly fee.',
  onboardBankingWelcomeCashBackPrimaryLabel: 'Cash back on what you buy',
  onboardBankingWelcomeCashBackSecondaryLabel: 'Earn it with your debit card at partner stores.',
  onboardBankingWelcomeFreeDepositsPrimaryLabel: 'Free cash deposits',
  onboardBankingWelcomeFreeDepositsSecondaryLabel: 'Add cash at partner stores.',
  onboardBankingWelcomeEarlyPayPrimaryLabel: 'Paid up to 2 days early',
  onboardBankingWelcomeEarlyPaySecondaryLabel: 'With direct deposit, if your employer pays early.',
  onboardBankingWelcomeDisclaimer:
    'Tamlo is a financial technology company, not a bank. Your account is held at a partner bank, Member FDIC.',
  onboardBankingWelcomeButton: 'Get started',
});

/** The steps of the application for a checking account. */
addStrings({
  onboardBankingPrivacyLine: 'See how we handle your details in our',
  onboardBankingPrivacyLink: 'Privacy Notice',
  onboardBankingContactInfoTitle: 'How can we reach you?',
  addressCollectionHomeLabel: 'Home address',
  addressCollectionMailingToggle: 'Send my card somewhere else',
  addressCollectionMailingLabel: 'Mailing address',
});

/** How an application ends without an account. */
addStrings({
  onboardBankingIdentityInterstitialTitle: 'Next, let’s make sure it’s you',
  onboardBankingIdentityInterstitialSubtitle:
    'You’ll need your Social Security number or ITIN. It’s encrypted on its way to the bank.',
  onboardBankingApplicationErrorTitle:
    'Your application is in, but the answer is taking longer than usual. We’ll email you as soon as it’s decided.',
});

/** Leads to their page wherever small print names them. */
addStrings({ directDeposits: 'direct deposits' });

/** After the account is open. */
addStrings({
  directDepositInterstitialTitle: 'Have your pay sent here',
  directDepositInterstitialEarlyTitle: 'Up to 2 days early',
  directDepositInterstitialEarlySubtitle: 'You get it as soon as your employer sends it.',
  directDepositInterstitialSafeTitle: 'All of it, or a part',
  directDepositInterstitialSafeSubtitle: 'You choose how much goes to this account.',
  directDepositInterstitialEasyTitle: 'No paper checks',
  directDepositInterstitialEasySubtitle: 'It arrives automatically, every payday.',
  directDepositInterstitialDisclosure:
    'How early you get direct deposits depends on when your employer tells us about them. It may differ from one payday to the next.',
  directDepositInterstitialButton: 'Set up direct deposit',
});

/** An approval whose account isn't there yet. */
addStrings({
  onboardBankingNotOpenYetHeader: 'You’re approved',
  onboardBankingNotOpenYetSubheader:
    'Opening your account is taking longer than usual. You’ll find it on your home page in a few minutes.',
});
