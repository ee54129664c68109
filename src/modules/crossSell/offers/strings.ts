import { addStrings } from '@/core/strings/stringTable';

/** What all offers of the checking account say. */
addStrings({
  ddaCrossSellCTAText: 'Open an account',
  vantuCashLearnMore: 'See how it works',
  bySelecting: 'By tapping “${buttonText}”, you agree to the ',
  ecbsvTerms:
    'You also let us check your Social Security number with the Social Security Administration.',
  superscriptOne: '¹',
  ddaSeeTermsDisclaimer: 'See the',
  ddaCashRewardsTerms: 'cash rewards terms',

  ddaBenefitPaidEarly: 'Your pay, up to 2 days early¹',
  ddaBenefitPaidEarlyDetail: 'Have it sent to your account.',
  ddaPaidEarlyDisclosure:
    'When your pay arrives depends on when your employer sends it. Early means up to 2 days before payday.',
  ddaBenefitCashBack: 'Cash back at stores you love',
  ddaBenefitCashBackDetail: 'Turn on an offer and pay with your card.',
  ddaBenefitNoFee: 'No monthly fee',
  ddaBenefitNoFeeDetail: 'And no minimum balance.',
});

addStrings({
  ddaCrossSellTitle: 'Open a checking account',
  ddaCrossSellSubtitle: 'It takes a few minutes and costs nothing.',

  ddaCrossSellTamloSubtitle: 'It goes with your wallet, takes a few minutes and costs nothing.',
  ddaCrossSellTamloTitleV2: 'Your points are worth ${dealsAccruedBalance}',
  ddaCrossSellTamloInterstitialSubheader:
    'Open a checking account, and spend your ${dealsAccruedBalance} anywhere.',
  walletComparisonTitle: 'How our checking compares',
  walletComparisonSubtitle: 'Opening an account takes a few minutes and costs nothing.',

  pointsCashXSellTitle: 'Turn your points into money',
  pointsCashXSellTitleWithBalance: 'Turn your points into ${amount}',
  pointsCashXSellSubtitle: 'Open a checking account, move them there and spend them anywhere.',
});

addStrings({
  posDdaGreenTicketCrossSellInterstitialTitle: 'Make your payments easy',
  posDdaGreenTicketCrossSellInterstitialSubtitle: 'Pay your purchase off from a checking account.',
  posDdaGreenTicketCrossSellInterstitialValuePropsTitle: 'What comes with the account',
  posDdaGreenTicketCrossSellInterstitialValueProp1: 'Your pay, up to 2 days early',
  posDdaGreenTicketCrossSellInterstitialValueProp2: 'Automatic payments, always on the due date',
  posDdaGreenTicketCrossSellInterstitialValueProp3: 'Cash back when you pay with your card',
  posDdaGreenTicketCrossSellInterstitialValueProp4: 'There’s no monthly fee.',
  ddaCrossSellPointsDisclaimer: 'Cash back goes to your checking account.',
  posDdaGreenTicketCrossSellInterstitialContentDisclaimer1: 'About your purchase',
  posDdaGreenTicketCrossSellInterstitialContentDisclaimer2:
    'Opening an account doesn’t change what you owe or when it’s due. See the',
  posDdaGreenTicketCrossSellInterstitialContentDisclaimerLink: 'loan offer terms',
});

addStrings({
  ddaCreditBuilderHeader: 'Build credit from your checking account',
  ddaCreditBuilderSubheader:
    'Credit Builder is for checking customers. Open an account first, and start building right after.',
  ddaCreditBuilderCellsTitle: 'Your account also comes with',
  ddaCreditBuilderCashBackGrovane: '${rewardProgramPercent} cash back at Grovane',
  ddaCreditBuilderCashBackGrovanePart2: 'Up to ${rewardBalanceCap} a month, with Cash plus.',
  ddaCreditBuilderGetPaidEarly: 'Your pay, up to 2 days early',
  ddaCreditBuilderNoMonthlyFees: 'No monthly fee',
  ddaCreditBuilderPlusDisclaimer:
    'You have Cash plus while ${minMonthlyDD} of your pay arrives each month, or you keep ${minMonthlyBalance} in your account.',
});

addStrings({
  debitRewardsDDACrossSellTitle: 'Get cash back with a checking account',
  debitRewardsDDACrossSellButton: 'Open an account',
  debitRewardsDDACrossSellMerchantSubtitle:
    'Get ${offer} at ${merchantName} when you pay with your card.',
  debitRewardsDDACrossSellGrovaneSubtitle:
    'Get ${percentage} back at Grovane, up to ${cashbackCap} a month.*',
  debitRewardsDDACrossSellGrovane10PercentSubtitle:
    'For a limited time, get ${percentage} back at Grovane, up to ${cashbackCap}.',
  ddaVantuTapCrossSellDisclaimer1: 'Cash back goes to your checking account. See the',
  ddaVantuTapCrossSellDisclaimer2: 'cash rewards terms',

  ddaGasRewardsHeader: 'Pay less at the pump',
  ddaGasRewardsSubHeader: 'Get cash back on gas with a checking account.',
  ddaGasRewardsAddVantuCash: 'Open a checking account',
  ddaGasRewardsTapTheMap: 'Find a gas station on the map',
  ddaGasRewardsUseYourOffer: 'Turn on its offer and fill up',
  ddaGasRewardsHitYourSavings: 'Get your cash back',
  ddaGasRewardsLearnMore: 'See how it works',
  ddaGasRewardsDebitRewardsDisclaimer:
    'How much you get back varies by gas station. It goes to your checking account. See the',
  ddaGasRewardsDebitRewardsDisclaimerLink: 'gas rewards terms',
});

addStrings({
  cashPlusOfferTitle: 'Get more out of your account',
  cashPlusOfferSubtitle: 'Have your pay sent here, and Cash plus is yours at no cost.',
  cashPlusOfferButton: 'Set up direct deposit',
  asterisk: '*',
  cashPlusOfferDisclosure:
    'You have Cash plus while ${deposits} of direct deposits arrive each month, or you keep ${balance} in your account.',
  cashPlusBenefitSavings: '${apy} APY on your savings',
  cashPlusBenefitOverdraft: 'Fee-Free Overdraft',
  cashPlusComparisonBasic: 'Now',
  cashPlusComparisonPlus: 'Cash plus',
});

addStrings({
  howItWorksRewardsTitle: 'Cash back on what you buy',
  howItWorksRewardsText: 'Turn on an offer, pay with your debit card, and get some money back.',
  howItWorksFeesTitle: 'An account that costs nothing',
  howItWorksFeesText: 'There’s no monthly fee and no minimum balance.',
  howItWorksOverdraftTitle: 'Covered when you’re short',
  howItWorksOverdraftText:
    'With Cash plus, a purchase can go through when your balance is too low.',
  howItWorksCashTitle: 'Money in, your way',
  howItWorksCashText: 'Add cash at a store, take a photo of a check, or move money from your bank.',
  howItWorksAutosaveTitle: 'Savings that grow on their own',
  howItWorksAutosaveText: 'Put part of each paycheck aside before you can spend it.',
  howItWorksTaxTitle: 'Your tax refund, sooner',
  howItWorksTaxText: 'Have it sent to your account, and skip waiting for a check.',
  howItWorksDisclosure: 'Some features need direct deposits or depend on how you use your account.',
});
