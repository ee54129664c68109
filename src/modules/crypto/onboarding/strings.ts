import { config } from '@/core/settings/config';
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // The entrance
  cryptoCrossSellInterstitialHeader: 'Open your crypto account',
  cryptoCrossSellInterstitialSubheader:
    'It’s free and takes a minute or two. Then you can continue with your order.',

  // The e-mail address
  cryptoOnboardingOTPEmailTitle: 'Enter the code we sent to ${email}',
  recoveryEmailNoAccessButton: 'Use a different email',
  cryptoEmailAlreadyInUse: 'Another account uses this email. Enter a different one.',

  // The agreements
  cryptoAgreementsTitle: 'Two agreements to go',
  cryptoAgreementsDisclosure:
    'When you agree, we send your application and open your crypto account. Your order waits until you confirm its price.',
  cryptoAgreeText: 'Agree',
  cryptoZeroHashAgreementPart1: 'I accept the Zero Hash',
  cryptoZeroHashAgreementPart2: 'user agreement',
  cryptoZeroHashAgreementPart3: 'with its disclosures',
  cryptoZeroHashAgreementPart4: 'and have read the',
  cryptoZeroHashAgreementPart5: 'privacy notice',
  cryptoZeroHashAgreementPart6a:
    'Zero Hash keeps your coins and gets the details that it needs for this from us. Write to ',
  cryptoZeroHashPrivacyEmail: config.ZEROHASH_PRIVACY_EMAIL,
  cryptoZeroHashAgreementPart6b: ' with questions about them.',
  cryptoZeroHashAgreementPart7: 'Crypto can lose value, and nobody insures it against that.',
  cryptoCustomerRelationshipAgreementPart1: 'I accept the Tamlo',
  cryptoCustomerRelationshipAgreementPart2: 'crypto agreement',

  // The wait
  cryptoApplicationSending: 'Opening your account',
  cryptoApplicationTakesLonger: 'Just a minute or two',
  cryptoApplicationApproved: 'Your account is open',

  // The end
  cryptoDoneButtonText: 'Done',
  cryptoApplicationErrorDeclinedTitle: 'We can’t open a crypto account for you',
  cryptoApplicationErrorHasCashDeclinedSubtitle:
    'Nothing was bought, and your money hasn’t moved. Our ',
  cryptoApplicationHelpCenter: 'Help Center',
  cryptoApplicationErrorHasCashDeclinedSubtitle2: ' explains why this can happen.',
  cryptoApplicationErrorPendingTitle: 'Your application is still being checked',
  cryptoApplicationErrorPendingSubtitle:
    'Nothing was bought, and your money hasn’t moved. Buy again later, and you’ll see where it stands.',
  cryptoOnboardingGenericErrorTitle: 'We couldn’t open your crypto account',
  cryptoOnboardingGenericErrorSubtitle:
    'Nothing was bought, and your money hasn’t moved. Start your purchase again to pick up where you left off.',
});
