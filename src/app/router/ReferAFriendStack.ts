import { makeReferAFriendStack } from '@/modules/referAFriend/ReferAFriendStack';
import { syncDeviceContacts } from '@/modules/vantuToVantu/contacts/syncDeviceContacts';
import { ContactAvatar } from '@/modules/vantuToVantu/search/ContactAvatar';

/** Friends are invited from the same contacts as people are paid. */
export const ReferAFriendStack = makeReferAFriendStack({ ContactAvatar, syncDeviceContacts });
