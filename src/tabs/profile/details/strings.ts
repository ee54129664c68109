/*
 * Adds the texts of the detail rows, the name dialog and the load failure to the shared string
 * table. This happens as a side effect of loading the module, so code that uses these keys imports
 * it without taking a name from it, which puts the texts in place before rendering.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileDetailsTitle: 'Personal details',
  profileDetailsLegalNameHeader: 'Legal name',
  profileDetailsPreferredNameHeader: 'Preferred name',
  profileDetailsEmailAddressHeader: 'Email address',
  profileDetailsPhoneNumberHeader: 'Phone number',
  profileDetailsHomeAddressHeader: 'Home address',
  profileDetailsMailingAddressHeader: 'Mailing address',
  profileDetailsDateOfBirthHeader: 'Date of birth',
  profileDetailsMissingValue: 'Add',
  profileDetailsSameAsHome: 'Same as home address',
  profileDetailsIncomeEmploymentHeader: 'Income and employment',
  profileDetailsAnnualIncomeHeader: 'Annual income',
  profileDetailsFailed: 'We couldn’t load your details',

  profileDetailsModalTitle: 'Changing your name',
  profileDetailsModalSubTitle: 'Our support team can change it for you.',
  profileDetailsLegalNameSubTitle:
    'Our support team can change it for you. Have a document ready that shows your new name.',
});
