import { addStrings } from '@/core/strings/stringTable';

addStrings({ navigationReferralTitle: 'Invite a friend' });
