/*
 * Registers the texts for syncing contacts when imported: the request for permission, its refusal,
 * a failed sync, the sync page and the line that links to it.
 */
import { addStrings } from '@/core/strings/stringTable';

// The disclaimer promises what is uploaded and who gets a text, so it must change together with
// what the sync does.
addStrings({
  contactsPermissionAndroidHeader: 'Let Tamlo see your contacts?',
  contactsPermissionAndroidSubHeader: 'We use them to find the people you can send money to.',
  contactsPermissionDeclinedHeader: 'Tamlo can’t see your contacts',
  contactsPermissionDeclinedSubHeader: 'To sync them, allow contacts for Tamlo in your settings.',
  contactsSyncFailedHeader: 'We couldn’t sync your contacts',
  contactsSyncFailedSubHeader:
    'Try again in a moment. You can still find people by their username or phone number.',
  syncContactsHeader: 'Find people you know',
  syncContactsSubheader: 'Sync your contacts to see who’s on Tamlo, and pay them in a few taps.',
  syncContactsDisclaimer:
    'We upload your contacts’ phone numbers and keep them up to date. When you pay someone who isn’t on Tamlo, we text them for you.',
  syncContactsButton: 'Sync contacts',
  syncContactsSkipButton: 'Not now',
  userContactSyncContactsSubheaderPreSync: 'Someone missing?',
  vantutoVantuSyncContactsInlineLink: 'Sync your contacts',
});
