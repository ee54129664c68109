import { addStrings } from '@/core/strings/stringTable';

addStrings({
  bankingReferAFriendTitle: 'Invite friends',
  bankingReferAFriendDetailsTitle: 'How it works',
  bankingReferAFriendReminderInterstitialTitle: 'Your invitations',

  bankingReferAFriendSearchPlaceholder: 'Name or phone number',
  bankingReferAFriendNobodyFoundTitle: 'No one found',
  bankingReferAFriendNobodyFoundText: 'Check the spelling, or search by phone number.',
  bankingReferAFriendNoContactsTitle: 'No one left to invite',
  bankingReferAFriendNoContactsText:
    'Everyone in your contacts with a US phone number has been invited or uses Tamlo.',

  bankingReferAFriendContactsHeader: 'Your contacts',
  bankingReferAFriendContactsDisclosure: 'Pick a friend, and send them a text with your link.',
  bankingReferAFriendTamloCashCell: 'Already on Tamlo',
  bankingReferAFriendInviteButton: 'Invite',
  bankingReferAFriendInviteButtonLabel: 'Invite ${name}',
  bankingReferAFriendInvitedStatus: 'Invited. Tap to remind',
  bankingReferAFriendInvitedStatusAtMax: 'Invited',
  bankingReferAFriendJoinedStatus: 'Joined ${date}',
  bankingReferAFriendEarnedStatus: 'You earned ${points} points',

  bankingReferAFriendSyncCardHeader: 'Find friends to invite',
  bankingReferAFriendSyncCardSubheader: 'Sync your contacts to choose who gets your link.',
  bankingReferAFriendSyncCardCTA: 'Sync contacts',
  bankingReferAFriendContactsSheetHeader: 'Invite from your contacts',
  bankingReferAFriendContactsSheetSubheader:
    'We upload your contacts’ names and phone numbers to show who you’ve invited and who’s on Tamlo. You choose who gets a text.',
  bankingReferAFriendContactsSheetLink: 'Privacy Notice',
  bankingReferAFriendContactsSheetAndroid:
    'Your phone asks next whether Tamlo may see your contacts. You can change that in its settings.',
  bankingReferAFriendContactsSheetButton: 'Sync contacts',
  referrerContactsPermissionHeader: 'Let Tamlo see your contacts?',
  referrerContactsPermissionText: 'We use them to show you who you can invite.',
  referrerContactsDeclinedHeader: 'Tamlo can’t see your contacts',
  referrerContactsDeclinedText: 'To invite friends, allow contacts for Tamlo in your settings.',
  referrerContactsFailedHeader: 'We couldn’t sync your contacts',
  referrerContactsFailedText: 'Please try again in a moment.',

  bankingReferAFriendFooter: 'For friends new to Tamlo checking.',
  bankingReferAFriendFooterTerms: 'Terms apply',

  bankingReferAFriendPhoneSelectorTitle: 'Which number gets your text?',
  referrerInvitationCopied: 'Your invitation is copied. Paste it in a message to ${name}.',
  referrerInvitationFailedHeader: 'The invitation wasn’t sent',
  referrerInvitationFailedText: 'We couldn’t open your messages. Try again in a moment.',
  referrerInvitationNotListed:
    'We couldn’t add ${name} to your list. Your link still works for them.',

  referrerPageFailed: 'We couldn’t load your invitations',

  referralDetailsFailed: 'We couldn’t load how it works',
  referralDetailsDates: 'Invitations count from ${start} to ${end}.',
  referralDetailsUntil: 'Invitations count until ${end}.',
  referralDetailsTerms: 'See the full terms',

  referralReminderHeader: 'Some friends haven’t joined yet',
  referralReminderText:
    'Send them your link again. You both get points after their first qualifying direct deposit.',
  referralReminderButton: 'See your invitations',
});
