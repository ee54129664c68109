import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderGraduationTitle: 'You’ve finished Credit\u00a0Builder',
  creditBuilderGraduationSaved: 'You saved ${amount}',
  creditBuilderGraduationPayments: 'You made all ${count} payments',
  creditBuilderGraduationEveryPayment: 'You made every payment',
  creditBuilderGraduationHistory: 'You added to your credit history',
  creditBuilderGraduationButton: 'Keep saving',
  creditBuilderGraduationNotYetTitle: 'Nothing to celebrate yet',
  creditBuilderGraduationNotYetBody: 'This page is for when you’ve finished Credit Builder.',
});
