import { addStrings } from '@/core/strings/stringTable';

addStrings({
  accountTitle: 'Account settings',
  accountUsername: 'Username',
  accountPasscode: 'Passcode',
  accountPasscodeSubheader: 'The four digits you sign in with',
  accountLinkedAccounts: 'Linked accounts',
  accountLinkedAccountsSubheader: 'Your accounts and cards at other banks',
  accountNotifications: 'Notifications',
  accountNotificationsSubheader: 'What we may tell you, and how',
  accountTerms: 'Legal documents',
});
