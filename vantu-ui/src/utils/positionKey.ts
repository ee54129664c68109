/** Keys an item of a list whose names may repeat, and whose order never changes. */
export const positionKey = (name: string | undefined, index: number) => `${name}-${index}`;
