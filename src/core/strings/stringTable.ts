import { shellStrings } from './shellStrings';

/** Every text the app can show by now; a product's texts join when its code is loaded. */
export const stringTable: Record<string, string> = { ...shellStrings };

/** Adds a product's texts. A key belongs to one table only, so that no load order decides a text. */
export function addStrings(texts: Record<string, string>) {
  for (const [key, text] of Object.entries(texts)) {
    if (stringTable[key] !== undefined && stringTable[key] !== text) {
      throw new Error(`The text "${key}" is defined twice`);
    }
    stringTable[key] = text;
  }
}
