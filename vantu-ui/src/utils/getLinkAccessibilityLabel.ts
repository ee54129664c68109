/** Tells links from the texts around them when they are read aloud. */
export const getLinkAccessibilityLabel = (label: string) => `${label}, link`;
