import { addStrings } from '@/core/strings/stringTable';

/** What an applicant for the credit card is asked. */
addStrings({
  creditCardOnboardingProfileInfoTitle: 'Where can we reach you?',
  creditCardOnboardingProfileInfoSubtitle: 'Your card will be mailed to you.',
  creditCardOnboardingPersonalInfoTitle: 'A few facts about you',
  creditCardOnboardingPersonalInfoSubtitle:
    'The card’s bank needs them to decide. They’re encrypted on their way there.',
  creditCardOnboardingPersonalInfoKycTitle: 'Are these still right?',
  creditCardOnboardingPersonalInfoKycSubtitle: 'Change what isn’t up to date.',
  creditCardOnboardingMailingAddressTitle: 'Where should your card go?',
  creditCardOnboardingMailingAddressSubtitle: 'It’s mailed as soon as you’ve accepted an offer.',
  creditCardOnboardingMailingAddressLabel: 'Mailing address',
  creditCardOnboardingPersonalInfoButtonPreQual: 'See if I pre-qualify',
  creditCardOnboardingPreQualTaxIdHelper:
    'Seeing if you pre-qualify won’t affect your credit score.',
  creditCardOnboardingApplyTaxIdHelper: 'You’ll see the terms before you apply.',
  creditCardOnboardingLastFourLabel: 'Last four digits of your SSN or ITIN',
  creditCardOnboardingLastFourError: 'Enter all four digits.',

  creditCardPreOfferDisclosuresLoadingText: 'Looking for your offer',
});

/** What the applicant earns. */
addStrings({
  creditCardOnboardingIncomeLabel: 'Yearly income before taxes',
  creditCardOnboardingIncomeMissing: 'Enter your yearly income, in whole dollars.',
  creditCardOnboardingIncomeLink: 'What counts?',
  personalInfoIncomeTitle: 'What counts as income',
  personalInfoIncomeSubtitle: 'Add up what you receive in a year, before taxes. You can include:',
  bullet: '•',
  personalInfoIncomeList1:
    'Wages, salary, tips and bonuses, including from part-time and seasonal work',
  personalInfoIncomeList2: 'Income from your own business or from gig work',
  personalInfoIncomeList3: 'Social Security, retirement, disability and other benefits',
  personalInfoIncomeList4: 'Interest, dividends and rent that you’re paid',
  personalInfoIncomeList5:
    'Money from someone else that you can regularly use, if you’re 21 or older. You don’t need to mention alimony or child support unless you want it considered.',

  creditCardOnboardingZeroAnnualIncomeSpeedBumpTitle: 'Is your yearly income really $${zero}?',
  creditCardOnboardingZeroAnnualIncomeSpeedBumpEditButton: 'Change it',
  creditCardOnboardingZeroAnnualIncomeSpeedBumpKeepGoingButton: 'Yes, keep going',
});
