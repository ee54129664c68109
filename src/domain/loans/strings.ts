import { addStrings } from '@/core/strings/stringTable';

addStrings({
  dueDate: 'due ${dueDate}',
  paymentDue: 'Due ${date}',
  nextPaymentDue: 'Next payment ${date}',
  dueDateLabelToday: 'Due today',
  dueDateLabelSingular: 'Due tomorrow',
  dueDateInDaysLabel: 'Due in ${days} days',
  dueDateInDaysLowercaseLabel: 'due in ${days} days',
  dueDatePastLabelSingular: '1 day past due',
  dueDatePastLabel: '${days} days past due',
  dueDatePastLabelLowercase: '${days} days past due',

  posLoanMontlyCadence: 'a month, ${payments} times',
  posLoanBiWeeklyCadence: 'every two weeks, ${payments} times',
  posLoanWeeklyCadence: 'a week, ${payments} times',
  posLoanMontlyCadenceShort: '${payments} months',
  posLoanBiWeeklyCadenceShort: '${payments} payments, every two weeks',
  posLoanWeeklyCadenceShort: '${payments} weeks',
});
