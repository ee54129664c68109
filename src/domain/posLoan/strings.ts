import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanCadenceMonths: 'a month, ${payments} times',
  posLoanCadenceWeeks: 'a week, ${payments} times',
  posLoanCadenceDays: 'a day, ${payments} times',
});
