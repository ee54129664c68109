import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investSettings: 'Settings',
  investSettingsRecurring: 'Recurring investments',
  investSettingsStatements: 'Statements',
  investSettingsTaxDocuments: 'Tax documents',
  investSettingsPeople: 'Beneficiaries and trusted contact',
  investSettingsEmail: 'Email address',
  investSettingsAddress: 'Home address',
  investSettingsEmployer: 'Employer’s address',
});
