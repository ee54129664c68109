import { addStrings } from '@/core/strings/stringTable';

addStrings({
  goalTransferNewAmountLabel: 'First amount for ${name}',
  goalTransferAmountLabel: 'Amount for ${name}',
  savePocketSetGoalDoLater: 'Do this later',

  savePocketRecurringTransferHeader: 'Save money',
  goalTransferBankRow: 'A bank account',
  goalTransferCardRow: 'A debit card',
  goalTransferCardOnceText: 'Cards can’t repeat',
  goalDateTracking: 'You reach your goal on',
  goalTransferSaveOnceButton: 'Save ${amount}',
  goalTransferSaveRepeatedlyButton: 'Start saving',

  goalTransferRefusedHeader: 'We couldn’t move your money',
  goalMadeToastHeader: '${name} is ready',
  goalMadeToastSubheader: 'Add money whenever you like.',
  goalLacksAmountHeader: '${name} needs its goal amount again',
  goalLacksAmountSubheader:
    'Your goal is ready, but we couldn’t save how much you want it to hold. Set the amount again on the goal’s page.',
});
