/**
 * Keeps the items as plain text in one map, which outlives a single test: clearing the mocks
 * doesn't empty it.
 */
const items = new Map<string, string>();

export const getSecureItem = jest.fn(async (name: string) => items.get(name) ?? null);
export const setSecureItem = jest.fn(async (name: string, value: string) => {
  items.set(name, value);
});
export const deleteSecureItem = jest.fn(async (name: string) => {
  items.delete(name);
});
/**
 * From here on nothing touches the map, so an item marked as deleted can still be read.
 */
export const markSecureItemAsDeleted = jest.fn();
export const onSecureItemChange = jest.fn();
export const noteBrowserUse = jest.fn();
export const areSecureItemsInMemory = jest.fn(() => false);
export const keepSecureItemsInMemory = jest.fn();
export const keepSecureItemsOnDevice = jest.fn();
export const moveSecureItemsToDevice = jest.fn();
