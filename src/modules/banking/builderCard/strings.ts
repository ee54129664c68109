import { addStrings } from '@/core/strings/stringTable';

/** The upgrade to the card that builds credit. */
addStrings({
  upgradetoBuilderCardTitle: 'Upgrade to Builder Card',
  builderCardUpgradeNow: 'Upgrade Now',
  builderCardHowItWorks: 'How it works',
  builderCardHowItWorksText:
    'Pay with the card as you do today. What you spend is set aside in your account and pays the card’s balance, and each payment on time helps you build credit.',
  builderCardInterstitialTitle: 'Banking that builds credit',
  builderCardInterstitialSubtitle: 'With any swipe, you plant the seeds that help your score grow.',
  builderCardConfirmInterstitialSubtitle: 'Quick review before we send your card',
  builderCardConfirmScreenPrimaryButton: 'Get my Builder Card',
  builderCardConfirmScreenAutopayLabel: 'Autopay',
  builderCardConfirmScreenAutopaySubtitle:
    'Reserved funds are set aside as you spend and will pay your Builder Card balance automatically.',
  builderCardConfirmScreenDisclaimerPart1:
    'By selecting “Get my Builder Card” you agree to the following: ',
  builderCardConfirmScreenDisclaimerPart2: 'Builder Card Account Agreement, ',
  builderCardConfirmScreenDisclaimerPart3: 'Autopay Authorization, ',
  builderCardConfirmScreenDisclaimerPart4: 'and you agree to enroll in ',
  builderCardConfirmScreenDisclaimerPart5: 'Credit Score.',
  builderCardConfirmScreenLoaderText: 'Almost there...\nYour score is gonna\nlove this.',
  builderCardSuccessScreenHeader: 'Your credit building journey starts here',
  builderCardSuccessScreenSubheader:
    'Your Builder Card helps build credit automatically. Once it arrives, just use it.\n\nKeep using your debit card until then.',
  builderCardSuccessScreenPrimaryButton: 'Sounds good',
});
