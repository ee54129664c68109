import { addStrings } from '@/core/strings/stringTable';

addStrings({
  redIdirHeaderPlusUserBase: 'You’ve unlocked ',
  redIdirHeaderPlusUserAnimated: 'Cash\u00a0plus',
  redIdirHeaderNonPlusUserBase: 'Get more with ',
  redIdirHeaderNonPlusUserAnimated: 'Cash\u00a0plus',
  redIdirSubHeaderPlusUser:
    'It’s yours each month that you get ${depositGoal} in direct deposits or hold ${balanceGoal}.',
  redIdirSubHeader:
    'Get ${depositGoal} in direct deposits or hold ${balanceGoal} in a month to unlock it.',
  plusBenefitSavings: 'Savings that earn ${apy}% a year',
  plusBenefitOverdraft: 'Fee-Free Overdraft',
  plusBenefitChecks: 'Check deposits by photo',
  plusSetUpDirectDeposit: 'Set up direct deposit',
  plusStatusFailed: 'We couldn’t load whether you have Cash plus',
  plusTerms:
    'Cash plus is free. Whether you have it is decided each month. Rates and benefits can change.',
  plusRewardsTerms: 'You get ${percent} cash back at Grovane, up to ${cap} a month.',
});
