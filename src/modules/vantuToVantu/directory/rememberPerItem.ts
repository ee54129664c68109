/** Works a text out once for each entry: an address book may have thousands. */
export function rememberPerItem<Item extends object>(toText: (item: Item) => string) {
  const texts = new WeakMap<Item, string>();
  return (item: Item): string => {
    const text = texts.get(item) ?? toText(item);
    texts.set(item, text);
    return text;
  };
}
