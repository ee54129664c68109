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

  loansNoneCompleted: 'No completed loans yet',
  loansNoneCompletedText: 'Loans you’ve paid off will show here.',

  posLoanMontlyCadence: 'a month, ${payments} times',
  posLoanBiWeeklyCadence: 'every two weeks, ${payments} times',
  posLoanWeeklyCadence: 'a week, ${payments} times',
  posLoanMontlyCadenceShort: '${payments} months',
  posLoanBiWeeklyCadenceShort: '${payments} payments, every two weeks',
  posLoanWeeklyCadenceShort: '${payments} weeks',
});
