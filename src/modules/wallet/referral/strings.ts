import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloReferralCardHeader: 'Invite friends, and earn together',
});
