import { addStrings } from '@/core/strings/stringTable';

addStrings({
  savePocketGoalTransferTitle: 'Add money',
  goalTransferNewAmountLabel: 'First amount for ${name}',
  goalTransferAmountLabel: 'Amount for ${name}',
  goalTransferRecurringAmountLabel: 'Amount to save each time',
  savePocketSetGoalDoLater: 'Do this later',

  savePocketRecurringTransferHeader: 'Save money',
  goalTransferBankRow: 'A bank account',
  goalTransferCardRow: 'A debit card',
  goalTransferCardOnceText: 'Debit cards can pay once at a time',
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
