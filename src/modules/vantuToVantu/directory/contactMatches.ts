import { formatContactPhoneForApi } from '@/core/format/phone';
import type {
  DirectoryItem,
  NonVantuContact,
  VantuContact,
} from '@/domain/vantuToVantu/DirectoryItem';
import type { ReferralInvitation } from './ReferrerListItem';
import { rememberPerItem } from './rememberPerItem';
import { toSearchText } from './toSearchText';

/** Tells whether a query has all its words in the texts of an entry. */
function searchIn<Item extends object>(textsOf: (item: Item) => string[]) {
  const searchTextOf = rememberPerItem((item: Item) => toSearchText(textsOf(item).join(' ')));
  return (item: Item, query: string) => {
    // The groups of a phone number belong together.
    const words = /^[\d ]+$/.test(query) ? [query.replaceAll(' ', '')] : query.split(' ');
    return words.every((word) => searchTextOf(item).includes(word));
  };
}

const searchVantuUserValue = searchIn((user: VantuContact) => [
  user.preferred_name,
  user.first_name,
  user.last_name,
  user.username,
  user.phone_number ?? '',
]);

const searchNonVantuContactValue = searchIn((contact: NonVantuContact) => [
  contact.display_name,
  contact.first_name,
  contact.last_name,
  ...contact.phone_numbers.map(({ number }) => formatContactPhoneForApi(number)),
]);

/** The query is a text as `toSearchText` leaves it. */
export const contactMatches = (item: DirectoryItem, query: string) =>
  item.is_vantu_user ? searchVantuUserValue(item, query) : searchNonVantuContactValue(item, query);

export const invitationMatches = searchIn((invitation: ReferralInvitation) => [
  invitation.name,
  ...invitation.phone_numbers,
]);
