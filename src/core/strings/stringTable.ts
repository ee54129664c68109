import { commonStrings } from './commonStrings';

/** Every text the app can show by now. Keys may come from replies, so only texts may be found in it. */
export const stringTable: Record<string, string | undefined> = Object.create(null);

/** Adds a product's texts when its code is loaded. A key belongs to one table only. */
export function addStrings(texts: Record<string, string>) {
  Object.assign(stringTable, texts);
}

addStrings(commonStrings);
