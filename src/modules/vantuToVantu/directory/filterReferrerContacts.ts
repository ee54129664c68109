/*
 * Searches contacts and invitations alike, each through its own matcher, with the query normalized
 * once for all rows.
 */
import { contactMatches, invitationMatches } from './contactMatches';
import type { ReferrerListItem } from './ReferrerListItem';
import { toSearchText } from './toSearchText';

/** A search leaves only people: no titles and no small print. */
export function filterReferrerContacts(search: string | undefined, items: ReferrerListItem[]) {
  const text = search?.trim();
  // A blank search keeps the titles and disclosures too.
  if (!text) return items;
  const query = toSearchText(text);
  return items.filter((item) => {
    if (item.objType === 'CONTACT') return contactMatches(item, query);
    return item.objType === 'INVITE' && invitationMatches(item, query);
  });
}
