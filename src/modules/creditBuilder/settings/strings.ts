import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';

addStrings({
  creditBuilderSettingsPayments: 'Payments',
  creditBuilderSettingsPayout: 'Where your savings go',
  creditBuilderSettingsPayoutLabel: 'Goes to',
  creditBuilderSettingsActivity: 'Payment activity',
  creditBuilderSettingsHistory: 'Earlier accounts',
  creditBuilderSettingsAccount: 'About your account',
  creditBuilderSettingsSaved: 'Saved so far',
  creditBuilderSettingsSavedInAll: 'You saved',
  creditBuilderSettingsSentTo: 'Sent to',
  creditBuilderSettingsSentOn: 'Sent on',
  creditBuilderSettingsPaid: 'Payments made',
  creditBuilderSettingsPaidOf: '${paid} of ${all}',
  creditBuilderSettingsOpened: 'Opened',
  creditBuilderSettingsEnds: 'Ends',
  creditBuilderSettingsNumber: 'Account number',
  bankServicesDisclaimer:
    'Tamlo isn’t a bank. The bank that holds your deposits is a member of the FDIC and keeps your credit builder.',

  creditBuilderAutopayTitle: 'Never miss a due date',
  creditBuilderAutopayText: 'We pay your credit builder on the day it’s due.',
  creditBuilderAutopayAmountLabel: 'Each month',
  creditBuilderAutopayAmountChoose: 'Choose an amount',
  creditBuilderAutopayOnToast: 'Autopay is on',
  autoPayPaymentMethodChangedToast: 'Your autopay account was changed',
  autoPayPaymentAmountChangedToast: 'Your autopay amount was changed',

  creditBuilderAutopayAmountTitle: 'How much each month?',
  creditBuilderAutopayAmountText:
    'Between ${minimum} and ${maximum}. What you pay is yours in the end.',
  creditBuilderAutopayAmountInput: 'Amount in dollars',
  creditBuilderAutopayAmountOutside: 'Enter an amount between ${minimum} and ${maximum}.',
  creditBuilderAutopayAmountSave: 'Save',
});
