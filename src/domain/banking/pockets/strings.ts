import { addStrings } from '@/core/strings/stringTable';

addStrings({
  debit: 'Checking',
  defaultPocketEmoji: '💰',
  savingsPocketName: '${firstName}’s ${pocketName}',
  savingsPocketNameWithoutTrailingLetterS: '${firstName}’ ${pocketName}',
  apy: '${apy} APY',
  apyDefaultValue: '–',
  splitApy: 'Split APY',
  splitApyRange: '${apyStart} – ${apyEnd} APY',
  overdraftProtectionOffText: 'Off',
  overdraftProtectionOnText: 'On, up to ${overdraftAmount}',

  vantuCashSingle: 'Cash',
  bankingScreenCardAction: 'Your card',
  bankingCardPlus: 'Cash plus',
});
