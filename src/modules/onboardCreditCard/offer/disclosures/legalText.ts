import { templateTs1 } from '@/core/strings/templateTs1';
import type { creditCardOfferSchumerStrings } from '../../strings/creditCardOfferSchumerStrings';
import '../../strings/creditCardOfferSchumerStrings';

type KeyWithoutStem<Key> = Key extends `creditCardOfferDisclosures${infer Rest}` ? Rest : never;

/** Names a legal text. What the code puts together from a stem and a card is known to have one, too. */
export type LegalKey = KeyWithoutStem<keyof typeof creditCardOfferSchumerStrings>;

/** Names a title whose text stands under the same name with "Description" behind it. */
export type TitleKey = {
  [Key in LegalKey]: `${Key}Description` extends LegalKey ? Key : never;
}[LegalKey];

export const legalText = (key: LegalKey, variables?: Record<string, string>): string =>
  templateTs1(`creditCardOfferDisclosures${key}` as string, variables) ?? '';

/** Names texts that stand under the same name with 1, 2 and so on behind it. */
type ListKey = {
  [Key in LegalKey]: Key extends `${infer Stem}1` ? Stem : never;
}[LegalKey];

/** All texts of a list, in their order. */
export function legalItems(list: ListKey): string[] {
  const items: string[] = [];
  for (let number = 1; ; number += 1) {
    const text = legalText(`${list}${number}` as LegalKey);
    if (!text) return items;
    items.push(text);
  }
}
