import { addStrings } from '@/core/strings/stringTable';

addStrings({
  navigationReferralTitle: 'Invite a friend',
  referralTitle: 'Invite a friend, and you both earn',
});
