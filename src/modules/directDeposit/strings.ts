/*
 * Adds the wording of the direct deposit pages to the shared string table, as a side effect of
 * being imported. Modules that look up these keys import it for that effect alone. It brings in
 * the account number strings as well, since the form takes the headers of its routing and account
 * fields from there.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/components/accountNumbers/strings';

// The placeholders in directDepositFormLabel stand in ordinary quotes and are filled in on lookup,
// so their names must match the values that useDirectDepositForm passes. Texts on the form are
// drawn as single lines at fixed places, without wrapping. That is why the consent is split over
// two keys, written at heights 584 and 605; longer wording has to be split anew. Fixed texts
// aren't checked by isPrintable either, so a character that the PDF fonts lack would come out as a
// question mark in the file.
addStrings({
  directDepositSendFormHeader: 'Get a filled-out form',
  directDepositSendFormSubheader: 'Your account is on it. Send or print it for your employer.',
  directDepositManualHeader: 'Do it yourself',
  directDepositManualSubheader:
    'Enter these numbers where your employer asks for your bank account.',
  directDepositAutoHeader: 'Let us switch it for you',
  directDepositAutoSubheader: 'Sign in to your employer’s payroll, and your pay comes here.',
  directDepositAutoFind: 'Find your employer',
  directDepositAutoLoadFailedTitle: 'We couldn’t get ready to find your employer',
  directDepositTwoDaysEarlyAccessText:
    'Pay can arrive up to 2 days early. It depends on when your employer sends it.',
  directDepositThreeDaysEarlyAccessText:
    'Pay can arrive up to 3 days early. It depends on when your employer sends it.',
  directDepositSwitchedToast: 'Direct deposit is set up',

  atomicLandingHeader: 'Bring your pay to Tamlo',
  atomicLandingContent:
    'Find your employer and sign in to payroll. You choose how much of your pay comes here.',
  atomicLandingDisclaimer:
    'Atomic makes the switch for you. Tamlo never sees your payroll sign-in.',
  atomicLandingDisclaimerPrivacyPolicy: 'Atomic’s privacy policy',

  directDepositFormIntro: 'Give this to your employer. Sign it first, and say how much to send.',
  directDepositFormShare: 'Share or print',
  directDepositFormLoadFailedTitle: 'We couldn’t fill out your form',
  directDepositFormNotSharedHeader: 'The form wasn’t shared',
  directDepositFormNotSharedText:
    'Please try again. You can also copy your account numbers from the previous page.',
  directDepositFormLabel:
    'Direct deposit form for ${name}. Routing number ${routingNumber}, account number ${accountNumber}. Your employer, the amount, your signature and the date still need to be filled in.',

  // What stands on the form itself.
  directDepositFormRequest: 'Please send my pay to the account below.',
  directDepositFormEmployee: 'Employee',
  directDepositFormName: 'Name',
  directDepositFormEmployer: 'Employer',
  directDepositFormAccount: 'Account',
  directDepositFormBank: 'Bank',
  directDepositFormType: 'Type of account',
  directDepositFormChecking: 'Checking',
  directDepositFormAmount: 'How much of my pay',
  directDepositFormAll: 'All of it',
  directDepositFormPart: 'This amount or percentage:',
  directDepositFormConsent: 'I allow my employer to send my pay to this account and to take',
  directDepositFormConsentEnd: 'back what was sent by mistake, until I say otherwise in writing.',
  directDepositFormSignature: 'Signature',
  directDepositFormDate: 'Date',
});
