import { addStrings } from '@/core/strings/stringTable';

/** What forms say under a field that isn't right. */
addStrings({
  emojiErrorText: 'Leave out the emoji.',
  nameInvalidText:
    'Use only letters, spaces, periods, hyphens and apostrophes in your ${nameType} name.',
  phoneErrorText: 'Enter the ten digits of a US phone number.',
  passwordlessCodeErrorText: 'That code isn’t right, or it has expired.',

  emailRequiredErrorText: 'Enter your email address.',
  emailErrorText: 'Check this email address for typos.',

  addressFormLine1RequiredText: 'Enter your street address.',
  addressFormPOBoxInvalidText: 'We can’t use a PO box here. Enter a street address.',
  addressFormGenericInvalidAddress: 'Use only letters, numbers and # . , - /',
  addressFormCityRequiredText: 'Enter your city.',
  addressFormCityInvalidText: 'Enter the full name of your city.',
  addressFormGenericInvalidCity: 'Use only letters in the name of your city.',
  addressFormStateRequiredText: 'Choose your state.',
  addressFormPostalCodeRequiredText: 'Enter your ZIP code.',
  addressFormPostalCodeInvalidText: 'Enter a five-digit ZIP code.',

  dateOfBirthFormatErrorText: 'Enter a valid date as MM/DD/YYYY.',
  dateOfBirthTooYoungErrorText: 'You must be at least ${age} to ${action}.',
  dateOfBirthValidationActionTextDDA: 'open an account',
  dateOfBirthValidationActionTextCreditBuilder: 'open a credit builder account',
  dateOfBirthValidationActionTextPosLoan: 'apply for a loan',
  ssnOrItinErrorText: 'Check all nine digits of your SSN or ITIN.',
});
