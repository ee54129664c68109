import { addStrings } from '@/core/strings/stringTable';

addStrings({
  userContactsAtVantuSectionTitle: 'Contacts on Tamlo',
  userPhoneContactsSectionTitle: 'Phone contacts',
  userContactPhoneNumbers: '${count} phone numbers',
  bankingReferAFriendInvitedHeader: 'Invited',
  bankingReferAFriendExternalInviteDisclaimer:
    'You earned ${points} points from friends who joined with your link.',
});
