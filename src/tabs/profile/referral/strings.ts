import { addStrings } from '@/core/strings/stringTable';

addStrings({
  navigationReferralTitle: 'Invite friends',
  referralTitle: 'Invite friends, and you both earn',
});
