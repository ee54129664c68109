import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanLoanName: 'Loan name',
  posEditLoanLoanName: 'Edit loan name',
  loanNameEdit: 'Edit',
  loanNameTitle: 'What should we call this loan?',
  loanNameHint: 'Only you see this name.',
  loanNameSave: 'Save',
  loanNameSaved: 'Your loan has a new name',
});
